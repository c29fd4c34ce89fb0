import { Image, StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH } from '@/foundation/constants';
import type { GamesMap } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { type GameDisplay, getGameDisplay } from './cells';
import { isPast, ScoreBoardGameStatusBadge } from './gameStatus';

export type GameSource = { gamesMap?: GamesMap; onPressGame?: (url: string) => void };

type Enhanced = GameDisplay & { isPast: boolean; onPress?: () => void };

/** Derives a game card's props, including its press handler, from the games map. */
export function ScoreBoardEnhancer({
  gamesId,
  gamesMap,
  status,
  onPressGame,
}: GameSource & {
  gamesId: string;
  status?: number;
}): Enhanced {
  const entry = gamesMap?.[gamesId];
  const url = entry?.externalUrl;
  return {
    ...getGameDisplay(entry, status),
    isPast: isPast(status),
    onPress: url && onPressGame ? () => onPressGame(url) : undefined,
  };
}

export function ScoreBoardGame({ status, onPress, ...game }: Enhanced & { status?: number }) {
  const card = (
    <>
      <View style={styles.row}>
        <Image source={game.team1LogoDark} style={styles.logo} />
        <View style={styles.middle}>
          <ScoreBoardGameStatusBadge status={status} />
        </View>
        <Image source={game.team2LogoDark} style={styles.logo} />
      </View>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {game.team1Name}
        </Text>
        <Text style={[styles.middle, styles.versus]}>{game.vsChar}</Text>
        <Text numberOfLines={1} style={styles.name}>
          {game.team2Name}
        </Text>
      </View>
      {game.postponedOrCanceled ? null : (
        <View style={styles.row}>
          <Score score={game.team1Score} isPast={game.isPast} />
          <Text style={[styles.middle, styles.colon]}>:</Text>
          <Score score={game.team2Score} isPast={game.isPast} />
        </View>
      )}
    </>
  );
  if (!onPress) return <View style={styles.card}>{card}</View>;
  return (
    <Touchable role="link" style={styles.card} onPress={onPress}>
      {card}
    </Touchable>
  );
}

const Score = ({ score, isPast }: { score: number | string; isPast: boolean }) => (
  <View style={styles.side}>
    <View
      style={[
        styles.scoreBox,
        score === CHINESE_DASH && styles.emptyScore,
        isPast && styles.pastScore,
      ]}
    >
      <Text style={styles.score}>{score}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginBottom: space.s,
    paddingVertical: space.m,
    rowGap: 6,
    borderRadius: radius.m,
    backgroundColor: colors.dark.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  middle: { width: ws(120), alignItems: 'center', textAlign: 'center' },
  logo: { flex: 1, height: ws(50), resizeMode: 'contain' },
  name: { ...fonts.regular, flex: 1, fontSize: 13, textAlign: 'center', color: colors.dark.text },
  versus: { ...fonts.number, fontSize: 14, color: colors.dark.quiet },
  colon: { ...fonts.numberBold, fontSize: 16, color: colors.dark.quiet },
  side: { flex: 1, alignItems: 'center' },
  scoreBox: {
    minWidth: ws(85),
    paddingHorizontal: space.s,
    paddingVertical: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
    backgroundColor: colors.dark.ground,
  },
  emptyScore: {
    minWidth: 0,
    width: ws(65),
    height: ws(40),
    paddingHorizontal: 0,
    paddingVertical: 0,
  },
  pastScore: { backgroundColor: colors.action },
  score: { ...fonts.numberBold, fontSize: 16, color: colors.dark.text },
});
