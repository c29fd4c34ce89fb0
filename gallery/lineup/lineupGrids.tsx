/*
 * Draws whole lineups as grids, for ball games by lineup template and for esports without one.
 * Tables of titles, sports and position strings are expanded into samples, and a shared builder
 * turns each position string into player records.
 */
import { LineupGrid } from '@/features/lineup/grids/LineupGrid';
import type { PlayerRecord } from '@/features/lineup/players/types';
import { LineupTemplateIdMap } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { type Group, Sample } from '../Sample';
import { picture } from '../samples';

const { NBA, EPL, LOL, DOTA2, KOG } = SportsIdMap;
const { Nba9Picks, Nba6Picks, Nba5Picks, EplDKPicks, Epl6picks, Epl4Picks } = LineupTemplateIdMap;

const names = [
  '詹姆斯',
  '阿德托昆博',
  '库里',
  '亚历山大-阿诺德',
  '字母哥',
  'Faker',
  '蓬莱Xiaoming',
];

/**
 * Spaces separate the slots, while `|` stays inside a slot that takes several positions: `'GK D
 * A|M|D'` gives three records. Points rise by 12.5 from 0, so the ninth player has 100. Names
 * start over after seven players and photos after four, so the sixth player lacks a photo like the
 * second. Use single spaces, as a double one would add a slot with an empty position.
 */
export const lineup = (sportsId: number, positions: string): PlayerRecord[] =>
  positions.split(' ').map((sportsPosition, place) => ({
    sportsId,
    sportsPosition,
    playerUniqueId: `${place}`,
    positionZhCn: '位置',
    fantasyPoints: 12.5 * place,
    tournamentAliasZhCn: '英雄联盟职业联赛',
    player: {
      displayName: names[place % names.length],
      // The second player has no photo, and the fourth one's photo fails to load.
      photoUrl: [picture(90, 90), undefined, picture(90, 90, '#F34242'), 'data:,'][place % 4],
    },
  }));

/**
 * The number of positions has to fit the template: nine for `Nba9Picks`, eight for `EplDKPicks`.
 */
const fields: [title: string, sportsId: number, positions: string, template?: number][] = [
  ['Nine basketball players', NBA, 'PG PG SG SG SF SF PF PF C', Nba9Picks],
  ['Six, with a utility slot', NBA, 'PG SG SF PF C PG|SG|SF|PF|C', Nba6Picks],
  ['Five', NBA, 'PG SG SF PF C', Nba5Picks],
  ['Eight footballers', EPL, 'GK D D M M A A A|M|D', EplDKPicks],
  ['Six', EPL, 'GK D M A A A|M|D', Epl6picks],
  ['Four', EPL, 'GK D M A', Epl4Picks],
];

/**
 * Each of these has six slots, and a position may occur twice.
 */
const maps: [title: string, sportsId: number, positions: string][] = [
  ['LOL', LOL, 'TOP JNG MID ADC SUP TEAM'],
  ['DOTA2', DOTA2, 'CAR MID OFF SUP CAR|MID|OFF|SUP CAR|MID|OFF|SUP'],
  ['KOG', KOG, 'SID SID MID JNG RAN SID|MID|JNG|RAN'],
];

/**
 * Each field yields two samples, without and with points, so six fields make twelve.
 */
export const lineupFields: Group = {
  name: 'lineupFields',
  samples: fields.flatMap(([title, sportsId, positions, template]) =>
    [false, true].map((showScore): Group['samples'][number] => [
      `${title}${showScore ? ', with points' : ''}`,
      <Sample key="">
        <LineupGrid
          sportsId={sportsId}
          lineupTemplateId={template}
          lineup={lineup(sportsId, positions)}
          showScore={showScore}
        />
      </Sample>,
    ]),
  ),
};

/**
 * Three variants per game make nine samples. `lineupTemplateId` is left out, and the variant's
 * props are spread last.
 */
export const lineupMaps: Group = {
  name: 'lineupMaps',
  samples: maps.flatMap(([title, sportsId, positions]) =>
    [
      { title, props: {} },
      { title: `${title}, several tournaments`, props: { showTournament: true } },
      { title: `${title}, to share`, props: { useRealMap: true, showScore: true } },
    ].map((sample): Group['samples'][number] => [
      sample.title,
      <Sample key="">
        <LineupGrid sportsId={sportsId} lineup={lineup(sportsId, positions)} {...sample.props} />
      </Sample>,
    ]),
  ),
};
