import {
  BasketballPositionMap,
  Dota2PositionMap,
  KogPositionMap,
  LolPositionMap,
  SoccerPositionMap,
  SportsIdMap as Sports,
} from '@/foundation/codes/sports';
import { isBasketball, isFootball } from './leagues';

const labelsOf = (sportsId: number): Readonly<Record<string, string | undefined>> => {
  if (isBasketball(sportsId)) return BasketballPositionMap;
  if (isFootball(sportsId)) return SoccerPositionMap;
  if (sportsId === Sports.LOL) return LolPositionMap;
  return sportsId === Sports.DOTA2 ? Dota2PositionMap : KogPositionMap;
};

/** Labels of the positions that cover more than one slot. */
const looseLabels: Record<string, string> = { F: '前锋', G: '后卫', FC: '前锋/中锋', SUB: '替补' };

export function positionLabel(position: string, sportsId: number): string {
  return labelsOf(sportsId)[position] ?? looseLabels[position] ?? position;
}

const looseBasketball: Record<string, string[]> = {
  F: ['SF', 'PF'],
  G: ['PG', 'SG'],
  FC: ['PF', 'C'],
};

/** Whether a player with these positions can fill a lineup slot. */
export function fits(place: string, position: string, secondary?: string): boolean {
  if (place === 'TEAM' || position === 'TEAM') return place === position;
  if (position === 'SUB') return true;
  const places = place.split('|');
  const own = [position, ...(looseBasketball[position] ?? []), ...(secondary ? [secondary] : [])];
  return own.some(entry => places.includes(entry));
}
