/*
 * Draws the row, comparison and grid forms of a lineup player in each display mode, from choosing
 * a player to a completed contest. A small helper runs one drawing function over a named set of
 * records, so a mode is shown for all variants at once. Records from before the games feed the
 * first group and records with results mostly feed the second, and the rows look their games up in
 * one shared map. Presses lead to handlers that all share one placeholder.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PlayerListDisplayMode as Mode, SelectIcon } from '@/features/lineup/players/codes';
import { ComparisonPlayer } from '@/features/lineup/players/rows/ComparisonPlayer';
import { GridPlayer } from '@/features/lineup/players/rows/GridPlayer';
import { LineupPlayer } from '@/features/lineup/players/rows/LineupPlayer';
import { PlayerListSelectedPlayer } from '@/features/lineup/players/rows/PlayerListSelectedPlayer';
import { SettledPlayer } from '@/features/lineup/players/rows/SettledPlayer';
import { renderSortButtons } from '@/features/lineup/players/sorting';
import { PlayerStatisticGrid } from '@/features/lineup/players/statistics/PlayerStatisticGrid';
import type { PlayerRecord } from '@/features/lineup/players/types';
import { ContestStatus } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { width } from '@/foundation/constants';
import { type Group, Sample } from '../Sample';
import { nothing } from '../samples';
import { after, before, esports, gamesMap } from './players';

/**
 * The two sets have no name in common, so all eleven records survive the merge. A shared name
 * would silently drop the earlier record.
 */
const all = { ...before, ...esports };
/**
 * Spread this first in a row, so that a prop written after it can override a handler. The samples
 * of a lineup being built rely on that to take `onSelectPlayer` away again.
 */
const callbacks = {
  showPlayerDetail: nothing,
  onSelectPlayer: nothing,
  onPressRow: nothing,
  onPressInjury: nothing,
};

/**
 * Wraps each drawn row in a `View` that carries the key, so `draw` needn't set one. `draw` may
 * return anything as far as the types go; the cast only quiets the compiler, so the caller has to
 * return something React can render.
 */
const rows = (players: Record<string, PlayerRecord>, draw: (player: PlayerRecord) => unknown) => (
  <Sample key="" ground="light">
    {Object.entries(players).map(([name, player]) => (
      <View key={name}>{draw(player) as ReactNode}</View>
    ))}
  </Sample>
);

/**
 * Slots without a player: there is no `player`, salary or game, only the sport, the position code
 * and its description. Codes joined by `|` accept several positions, from two up to all five.
 */
const emptySlots: PlayerRecord[] = [
  { sportsId: SportsIdMap.NBA, sportsPosition: 'PG', positionDescZhCn: '控球后卫' },
  { sportsId: SportsIdMap.NBA, sportsPosition: 'PG|SG|SF|PF|C', positionDescZhCn: '任意位置' },
  { sportsId: SportsIdMap.NBA, sportsPosition: 'PG|SG', positionDescZhCn: '后卫' },
  { sportsId: SportsIdMap.LOL, sportsPosition: 'TEAM', positionDescZhCn: '战队' },
  { sportsId: SportsIdMap.DOTA2, sportsPosition: 'CAR|MID|OFF|SUP', positionDescZhCn: '任意' },
];

/**
 * The limit of 10,500 in the first sample equals the salary of the plain record, so that row sits
 * exactly on the boundary, with 125,500 above it and 3000 below. For the empty slots,
 * `emptySlots.entries()` yields pairs of index and slot, which `Object.fromEntries` turns into the
 * named record that `rows` expects, with the names `'0'` to `'4'`. These rows also get `sportsId`
 * as a prop of their own.
 */
export const playerRows: Group = {
  name: 'playerRows',
  samples: [
    [
      'Selectable players, with a salary limit',
      rows(all, player => (
        <LineupPlayer
          {...callbacks}
          player={player}
          type={Mode.List}
          icon={SelectIcon.Add}
          hidePosition
          hideStartTime
          maxPrice={10_500}
          gamesMap={gamesMap}
        />
      )),
    ],
    [
      'The current player of the slot',
      rows(
        {
          plain: before.plain,
          long: before['long names'],
          two: esports['two matches, injured substitute'],
        },
        player => (
          <PlayerListSelectedPlayer
            {...callbacks}
            player={player}
            type={Mode.List}
            icon={SelectIcon.Selected}
            hidePosition
            gamesMap={gamesMap}
          />
        ),
      ),
    ],
    [
      'A lineup being built',
      rows(all, player => (
        <LineupPlayer
          {...callbacks}
          onSelectPlayer={undefined}
          player={player}
          type={Mode.Lineup}
          icon={SelectIcon.Exchange}
          hideStartTime
          gamesMap={gamesMap}
        />
      )),
    ],
    [
      'Empty slots',
      rows(Object.fromEntries(emptySlots.entries()), player => (
        <LineupPlayer
          {...callbacks}
          player={player}
          sportsId={player.sportsId}
          type={Mode.Lineup}
          icon={SelectIcon.Add}
        />
      )),
    ],
    [
      'A lineup before its games',
      rows(all, player => (
        <LineupPlayer {...callbacks} player={player} type={Mode.Upcoming} gamesMap={gamesMap} />
      )),
    ],
    [
      'Without a salary cap',
      rows({ plain: before.plain }, player => (
        <LineupPlayer
          {...callbacks}
          player={player}
          type={Mode.Upcoming}
          gamesMap={gamesMap}
          hideSalary
        />
      )),
    ],
  ],
};

/**
 * In the comparison, each record is drawn twice side by side, and only the second, the opponent's,
 * hides its position. The grid uses display names as keys, so its three players need different
 * ones. The two point tables take half of `width` each to share one line, and have their animation
 * disabled. The sort buttons come from a plain function call and not from a component, and
 * `sortFieldKey` names one of the `sortFields` keys.
 */
export const settledRows: Group = {
  name: 'settledRows',
  samples: [
    [
      'Live',
      rows(after, player => (
        <SettledPlayer
          {...callbacks}
          player={player}
          type={Mode.Live}
          icon={SelectIcon.Score}
          showTimeRemaining
          gamesMap={gamesMap}
        />
      )),
    ],
    [
      'Completed',
      rows(after, player => (
        <SettledPlayer
          {...callbacks}
          player={player}
          type={Mode.Completed}
          icon={SelectIcon.Score}
          gamesMap={gamesMap}
        />
      )),
    ],
    [
      'Two lineups: live, then over',
      rows(after, player => (
        <View style={{ flexDirection: 'row' }}>
          {[false, true].map(isOpponent => (
            <ComparisonPlayer
              {...callbacks}
              key={String(isOpponent)}
              player={player}
              type={Mode.Comparison}
              icon={SelectIcon.Score}
              hidePosition={isOpponent}
              contestStatus={player === after.live ? ContestStatus.Completed : ContestStatus.Live}
              gamesMap={gamesMap}
            />
          ))}
        </View>
      )),
    ],
    [
      'Grid',
      <Sample key="" ground="light">
        <View style={{ flexDirection: 'row' }}>
          {[before.plain, before['long names'], esports['a team']].map(player => (
            <GridPlayer key={player.player?.displayName} player={player} type={Mode.Grid} />
          ))}
        </View>
      </Sample>,
    ],
    [
      'Points of a midfielder and of a goalkeeper, side by side',
      <Sample key="" ground="light">
        <View style={{ flexDirection: 'row' }}>
          {['M', 'GK'].map(position => (
            <PlayerStatisticGrid
              key={position}
              expand
              disableAnimation
              narrow
              columnCount={1}
              sportsId={SportsIdMap.EPL}
              position={position}
              style={{ width: width / 2, paddingHorizontal: 10 }}
            />
          ))}
        </View>
      </Sample>,
    ],
    [
      'Sort buttons',
      <Sample key="">
        <View style={{ flexDirection: 'row' }}>
          {renderSortButtons({
            sportsId: SportsIdMap.NBA,
            sortFieldKey: 'salary',
            sortOrder: 'DESC',
            sortFields: [
              { key: 'salary', label: '工资' },
              { key: 'fantasyPointsPerGame', label: '评分' },
              { key: 'projectedFantasyPointsPerGame', label: '预估分' },
            ],
          })}
        </View>
      </Sample>,
    ],
  ],
};
