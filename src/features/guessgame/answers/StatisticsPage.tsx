import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PlayerStatisticGrid } from '@/features/lineup';
import { width } from '@/foundation/constants';
import type { PredictionPlayerMatchDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, space, text } from '@/ui/kit/theme';
import { guessColors } from '../look';
import { PlayerFantasyPointsHeader } from './PlayerFantasyPointsHeader';

const MIN_CELLS = 5;

const gamesOf = ({ statistic }: PredictionPlayerMatchDto) =>
  new Map(
    Object.entries(statistic?.gameStatistic ?? {})
      .map(([key, game]) => [Number.parseInt(key, 10), game] as const)
      .filter(([number]) => !Number.isNaN(number)),
  );

/** The statistics of two players side by side, game by game where a match has several. */
export function StatisticsPage({ playerMatches }: { playerMatches: PredictionPlayerMatchDto[] }) {
  const [picked, setPicked] = useState<number>();
  const games = playerMatches.map(gamesOf);
  const numbers = games.flatMap(byNumber => [...byNumber.keys()]);
  const chosen = numbers.length > 0 ? (picked ?? Math.min(...numbers)) : undefined;
  const lastGame = Math.max(0, ...numbers);

  const renderColumn = (playerMatch: PredictionPlayerMatchDto, side: number) => {
    const { player, sportsType = 0, statistic } = playerMatch;
    const game = chosen === undefined ? undefined : games[side].get(chosen);
    return (
      <View key={side} style={[styles.column, side > 0 && styles.divided]}>
        {chosen === undefined ? null : (
          <PlayerFantasyPointsHeader
            playerMatch={playerMatch}
            fantasyPoints={game?.fantasyPoints}
          />
        )}
        <PlayerStatisticGrid
          narrow
          expand
          disableAnimation
          columnCount={2}
          sportsId={sportsType}
          position={player?.position}
          statistic={(chosen === undefined ? statistic : game) ?? {}}
          labelStyle={styles.label}
          style={styles.grid}
        />
      </View>
    );
  };
  const renderCell = (_: unknown, index: number) => {
    const number = index + 1;
    if (number > lastGame) return <View key={number} style={styles.cell} />;
    return (
      <Touchable
        key={number}
        role="tab"
        aria-label={`第${number}局`}
        aria-selected={number === chosen}
        style={[styles.cell, number === chosen && styles.chosenCell]}
        onPress={() => setPicked(number)}
      >
        <Text style={[styles.number, number === chosen && styles.chosenNumber]}>{number}</Text>
      </Touchable>
    );
  };

  return (
    <>
      <View style={styles.row}>{playerMatches.map(renderColumn)}</View>
      {chosen === undefined ? null : (
        <View role="tablist" style={styles.row}>
          {Array.from({ length: Math.max(lastGame, MIN_CELLS) }, renderCell)}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.light.line },
  column: { flex: 1, paddingVertical: space.xs },
  divided: { borderLeftWidth: 1, borderColor: colors.light.line },
  grid: { width: width / 2 - 18, paddingHorizontal: space.xs, backgroundColor: 'transparent' },
  label: { color: colors.light.text },
  cell: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  chosenCell: { backgroundColor: guessColors.selectedRow },
  number: { ...text.number, color: colors.light.text },
  chosenNumber: { color: colors.action },
});
