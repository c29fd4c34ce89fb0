import { Image, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CelebRoomScore } from '@/foundation/codes/contests';
import { width } from '@/foundation/constants';
import { getCelebChallengerDetail } from '@/service/endpoints/user';
import { selectCelebScoringRules, selectUserInfo } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';
import { CloseButton } from '@/ui/icons/marks';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { DialogContainer } from '@/ui/kit/feedback/DialogContainer';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { palette } from '../palette';
import { ChallengerColumn } from './ChallengerColumn';
import { AVATAR_SIZE, column, TERM_HEIGHT, type Term } from './comparisonLayout';

type Props = {
  opponentUserId: number;
  sportCategory: number;
  timeCategory: number;
  onCloseHandler: () => void;
};

const toTerms = (weights: Record<string, number | undefined>): Term[] => [
  {
    label: '参与竞赛',
    field: 'numJoinedExcludeRewards',
    weight: weights[CelebRoomScore.Joined] ?? 1,
  },
  {
    label: '进入奖池',
    field: 'numJoinedWithRewards',
    weight: weights[CelebRoomScore.JoinedWithRewards] ?? 2,
  },
  {
    label: '获得第一名',
    field: 'numJoinedWithRankOne',
    weight: weights[CelebRoomScore.JoinedRankOne] ?? 3,
  },
];

/** The user's power score beside a challenger's, each written out as a fraction. */
export function CelebChallengerComparison({ onCloseHandler, ...fields }: Props) {
  const { data } = useRequest(getCelebChallengerDetail, fields);
  const { avatarUrl } = useSelector(selectUserInfo);
  const terms = toTerms(useSelector(selectCelebScoringRules));

  return (
    <DialogContainer onClose={onCloseHandler} containerStyle={styles.layer}>
      <Touchable aria-label="关闭对比" style={styles.close} onPress={onCloseHandler}>
        {CloseButton(ws(62), ws(62))}
      </Touchable>
      <View style={styles.card}>
        <ChallengerColumn
          side="left"
          avatarUrl={avatarUrl}
          statistic={data?.statistic}
          terms={terms}
        />
        <View style={[column.column, styles.centre]}>
          <View style={column.head}>
            <Image
              source={icons.vsIcon}
              resizeMode="contain"
              tintColor={colors.dark.text}
              style={styles.versus}
            />
          </View>
          {terms.map(({ label, weight }, index) => (
            <View key={label} style={styles.term}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.weight}>{weight}分／次</Text>
              {index < terms.length - 1 ? (
                <>
                  <View style={styles.dot} />
                  <View style={styles.line} />
                </>
              ) : null}
            </View>
          ))}
        </View>
        <ChallengerColumn
          side="right"
          avatarUrl={data?.opponent?.avatarUrl}
          statistic={data?.opponentStatistic}
          terms={terms}
        />
      </View>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: 'rgba(0,0,0,0.8)' },
  close: { alignSelf: 'flex-end', width: TOUCH_TARGET, height: TOUCH_TARGET, alignItems: 'center' },
  card: {
    flexDirection: 'row',
    width: width - ws(30),
    minHeight: ws(750),
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: palette.card,
  },
  centre: { flex: 2 },
  versus: { width: ws(58), height: AVATAR_SIZE },
  term: { height: TERM_HEIGHT, alignItems: 'center' },
  label: { ...text.small, color: colors.dark.text },
  weight: {
    ...fonts.regular,
    marginTop: 2,
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: palette.tertiary,
    fontSize: 10,
    lineHeight: 16,
    color: colors.dark.quiet,
  },
  dot: { width: 4, height: 4, marginTop: 3, borderRadius: 2, backgroundColor: palette.tertiary },
  line: { flex: 1, width: 1, marginBottom: 3, backgroundColor: palette.tertiary },
});
