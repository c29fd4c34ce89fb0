import { Image, StyleSheet, Text, View } from 'react-native';
import { SportsIdMap as Sports, SportsNameMap } from '@/foundation/constants';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts } from '@/ui/kit/theme';
import { SCOREBOARD_SWIPER_HEIGHT, TOURNAMENT_ITEM_WIDTH } from './sizes';

type Marker = (typeof icons.home.scoreboard)['markerNba'];
type LeagueLabel = { text: string; width: number; marker: Marker; isCondensed: boolean };

const label = (sportsId: Sports, marker: Marker, width = 50, isCondensed = false) =>
  [sportsId, { text: SportsNameMap[sportsId], width, marker, isCondensed }] as const;

const markers = icons.home.scoreboard;

export const scoreBoardLeagueLabels: Readonly<Record<number, LeagueLabel | undefined>> =
  Object.fromEntries([
    label(Sports.NBA, markers.markerNba, 50, true),
    label(Sports.CBA, markers.markerCba, 50, true),
    label(Sports.EPL, markers.markerEpl),
    label(Sports.UCL, markers.markerUcl),
    label(Sports.LLG, markers.markerLlg),
    label(Sports.CSL, markers.markerCsl),
    label(Sports.AFC, markers.markerAfc),
    label(Sports.FWC, markers.markerFwc),
    label(Sports.LOL, markers.markerLol, 70),
    label(Sports.DOTA2, markers.markerDota, 70, true),
    label(Sports.KOG, markers.markerKog, 70),
  ]);

export const getLeagueLabelWidth = (sportsId: number) =>
  scoreBoardLeagueLabels[sportsId]?.width ?? 0;

/** The label in front of a league's first game. */
export function renderLeagueLabel(sportsId: number) {
  const league = scoreBoardLeagueLabels[sportsId];
  if (!league) return null;
  return (
    <View style={[styles.league, { width: league.width }]}>
      <Image source={league.marker} style={styles.marker} />
      <Text numberOfLines={1} style={[styles.text, league.isCondensed && styles.condensed]}>
        {league.text}
      </Text>
    </View>
  );
}

/** The vertical label in front of a tournament's first games. */
export const renderTournamentLabel = (name?: string) => (
  <View style={styles.tournament}>
    <View style={styles.frame}>
      <Text numberOfLines={1} style={styles.tournamentText}>
        {name}
      </Text>
    </View>
  </View>
);

const FRAME_LENGTH = Math.max(72, SCOREBOARD_SWIPER_HEIGHT - 20);
const FRAME_WIDTH = 17;

const styles = StyleSheet.create({
  league: { alignItems: 'center', justifyContent: 'center' },
  marker: { width: 20, height: 20, marginBottom: 5, resizeMode: 'contain' },
  text: { ...fonts.medium, fontSize: 11, color: colors.dark.text },
  condensed: { ...fonts.numberBold, fontSize: 13 },
  tournament: { width: TOURNAMENT_ITEM_WIDTH, alignItems: 'center', justifyContent: 'center' },
  frame: {
    width: FRAME_LENGTH,
    height: FRAME_WIDTH,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 2,
    borderColor: '#4a4f69',
    transform: [{ rotate: '-90deg' }],
  },
  tournamentText: { fontSize: 9, lineHeight: 12, color: colors.dark.quiet },
});
