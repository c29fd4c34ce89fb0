import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { GameDto, ScheduleTournament } from '@/foundation/records';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { type GameSource, ScoreBoardEnhancer, ScoreBoardGame } from './ScoreBoardGame';

type TournamentProps = GameSource & {
  tournament: ScheduleTournament;
  style?: StyleProp<ViewStyle>;
};

/** The games of one tournament on one day, under their start times. */
export const ScoreBoardTournament = memo(function ScoreBoardTournament(props: TournamentProps) {
  const { tournament, gamesMap, onPressGame } = props;
  const { gamesByStartTime, gamesByStartTimeOrderedKeys = [] } = tournament;
  if (!gamesByStartTimeOrderedKeys.length) return null;
  return (
    <View style={[styles.tournament, props.style]}>
      {gamesByStartTimeOrderedKeys.map((startTime, index) => (
        <ScoreBoardGameGroup
          key={startTime}
          label={index === 0 ? tournament.tournamentAliasZhCn : undefined}
          startTime={startTime}
          games={gamesByStartTime[startTime] ?? []}
          gamesMap={gamesMap}
          onPressGame={onPressGame}
        />
      ))}
    </View>
  );
});

type GroupProps = GameSource & {
  label?: string;
  startTime: string;
  games: GameDto[];
};

export const ScoreBoardGameGroup = ({ label, startTime, games, ...rest }: GroupProps) => (
  <View style={styles.group}>
    <View style={styles.heading}>
      {label ? (
        <View style={styles.headingSide}>
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </View>
      ) : null}
      <Text role="heading" style={styles.startTime}>
        {startTime}
      </Text>
      {label ? <View style={styles.headingSide} /> : null}
    </View>
    {games.map(({ uniqueId, status }) => (
      <ScoreBoardGame
        key={uniqueId}
        status={status}
        {...ScoreBoardEnhancer({ gamesId: uniqueId, status, ...rest })}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tournament: { marginBottom: ws(43) },
  group: { marginHorizontal: ws(56) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: space.m,
  },
  headingSide: { flex: 1, alignItems: 'flex-start', paddingRight: space.s },
  label: {
    ...fonts.medium,
    maxWidth: '100%',
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radius.l,
    fontSize: 11,
    color: colors.dark.text,
    backgroundColor: colors.dark.line,
  },
  startTime: { ...fonts.number, fontSize: 22, color: colors.light.quiet },
});
