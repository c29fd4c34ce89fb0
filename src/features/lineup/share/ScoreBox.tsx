import { StyleSheet, Text, View } from 'react-native';
import { ContestStatus } from '@/foundation/codes/contests';
import { toTwoDecimals } from '@/foundation/helpers';
import { SvgIcons } from '@/ui/icons';
import { colors, fonts, space } from '@/ui/kit/theme';
import type { ShareTheme } from './shareThemes';
import type { SharedLineup } from './types';

/** The lineup's projected score: the sum of its players' season averages. */
const getProjectedScore = (lineup: SharedLineup['lineup']) =>
  lineup.reduce(
    (sum, { fantasyPointsPerGame, player }) =>
      sum + (fantasyPointsPerGame ?? player?.playerSeasons?.[0]?.fantasyPointsPerGame ?? 0),
    0,
  );

const prizeWords: { [status: number]: string[] | undefined } = {
  [ContestStatus.Live]: ['预计', '获得'],
  [ContestStatus.Completed]: ['获得'],
};

function getLine({ status, startTime, ranking }: SharedLineup): string | undefined {
  if (ContestStatus.IsUpcoming(status)) return `${startTime ?? ''}开赛`;
  if (ranking === undefined || ranking === '') return undefined;
  if (status === ContestStatus.Live) return `当前排名\u00a0${ranking}`;
  return status === ContestStatus.Completed ? `最终排名\u00a0${ranking}` : undefined;
}

type Props = { shared: SharedLineup; theme: ShareTheme; hasBegun: boolean };

/** The prize, rank and score of a shared lineup. */
export function ScoreBox({ shared, theme, hasBegun }: Props) {
  const { status, prize = 0, rewardTypeName, teamScore, lineup } = shared;
  const isScored = hasBegun && !!teamScore;
  const line = getLine(shared);
  return (
    <View style={[styles.box, { backgroundColor: theme.box }]}>
      <View>
        {(prizeWords[status] ?? ['奖池']).map(word => (
          <Text key={word} style={styles.label}>
            {word}
          </Text>
        ))}
      </View>
      <View style={styles.middle}>
        <View style={[styles.pill, { backgroundColor: theme.pill }]}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.prize}>
            {prize}
          </Text>
          {rewardTypeName === '金币'
            ? SvgIcons.goldCoin({ width: 16, height: 16, backgroundColor: colors.light.card })
            : SvgIcons.blueTicket({ width: 16, height: 16 })}
        </View>
        {line ? <Text style={styles.line}>{line}</Text> : null}
      </View>
      <View style={[styles.ring, { backgroundColor: theme.score, borderColor: theme.ring }]}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.score}>
          {toTwoDecimals(isScored ? teamScore : getProjectedScore(lineup))}
        </Text>
        <Text style={styles.scoreName}>{isScored ? ' 阵容评分 ' : '阵容预估分'}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    height: 84,
    marginTop: 18,
    marginHorizontal: 15,
    paddingLeft: space.l,
    paddingRight: 2,
    alignItems: 'center',
    gap: space.m,
    borderRadius: 42,
  },
  label: { ...fonts.medium, fontSize: 16, lineHeight: 22, color: 'white' },
  middle: { flex: 1, alignItems: 'center', gap: space.xs },
  pill: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    height: 32,
    paddingHorizontal: space.m,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    borderRadius: 16,
  },
  prize: { ...fonts.numberBold, flexShrink: 1, fontSize: 20, color: colors.prize },
  line: { ...fonts.regular, fontSize: 11, lineHeight: 16, color: 'white' },
  ring: {
    width: 92,
    height: 92,
    borderWidth: 5,
    borderRadius: 46,
    alignItems: 'center',
    justifyContent: 'center',
  },
  score: { ...fonts.numberBold, maxWidth: 76, fontSize: 24, lineHeight: 30, color: 'white' },
  scoreName: { ...fonts.regular, fontSize: 10, lineHeight: 14, color: 'white' },
});
