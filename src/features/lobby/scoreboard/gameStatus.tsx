import { StyleSheet, Text, View } from 'react-native';
import { GameStatus } from '@/foundation/constants';
import { colors, fonts, radius } from '@/ui/kit/theme';

const statusTexts: Readonly<Record<number, string>> = {
  [GameStatus.NotStarted]: '未开始',
  [GameStatus.Started]: '进行中',
  [GameStatus.Break]: '进行中',
  [GameStatus.Canceled]: '取消',
  [GameStatus.Postponed]: '延期',
  [GameStatus.Suspended]: '延期',
  [GameStatus.Final]: '已结束',
  [GameStatus.FinalOT]: '已结束',
  [GameStatus.Awarded]: '已结束',
};

const among =
  (...statuses: GameStatus[]) =>
  (status?: number) =>
    statuses.includes(status as GameStatus);

export const getGameStatusText = (status?: number) => statusTexts[status ?? 0] ?? '';

const isLive = among(GameStatus.Started, GameStatus.Break);
export const isPostponedOrCanceled = among(
  GameStatus.Postponed,
  GameStatus.Suspended,
  GameStatus.Canceled,
);
const isFinal = among(GameStatus.Final, GameStatus.FinalOT, GameStatus.Awarded);
export const isPast = (status?: number) => isFinal(status) || status === GameStatus.Canceled;

type Props = { status?: number };

/** A game's status in the scoreboard. */
export const ScoreBoardGameStatusTag = ({ status }: Props) => (
  <Text numberOfLines={1} style={[styles.tag, isLive(status) && styles.liveTag]}>
    {getGameStatusText(status)}
  </Text>
);

/** A game's status on a schedule card. An upcoming game gets no badge. */
export function ScoreBoardGameStatusBadge({ status }: Props) {
  const word = <Text style={styles.word}>{getGameStatusText(status)}</Text>;
  if (isLive(status)) return <View style={styles.livePill}>{word}</View>;
  if (isFinal(status)) return <View style={styles.underlined}>{word}</View>;
  if (!isPostponedOrCanceled(status)) return null;
  return <Text style={[styles.word, styles.grey]}>{getGameStatusText(status)}</Text>;
}

const styles = StyleSheet.create({
  tag: { ...fonts.regular, fontSize: 9, lineHeight: 12, color: colors.dark.quiet },
  liveTag: { color: colors.accent },
  word: { ...fonts.medium, fontSize: 11, lineHeight: 15, color: colors.dark.text },
  grey: { color: colors.dark.quiet },
  livePill: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: radius.round,
    backgroundColor: colors.bad,
  },
  underlined: { paddingBottom: 2, borderBottomWidth: 2, borderBottomColor: colors.action },
});
