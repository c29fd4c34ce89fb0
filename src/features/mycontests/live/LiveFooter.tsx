import { Image, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { IsSmallPhone } from '@/foundation/constants';
import { getRanking, isLongRanking } from '@/foundation/contestRules';
import { createDateTimeString } from '@/foundation/dates';
import { selectUserInfo } from '@/service/selectors';
import { showShareLineup } from '@/service/state/popupUI';
import type { Jump } from '@/shell/navigation/routes';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { toRows } from '../editing/lineupChanges';
import type { EntryProps } from './types';

/** The prize shown on the share picture. */
function getPrize({ entry, contest }: EntryProps): number | undefined {
  switch (contest.status) {
    case ContestStatus.Canceled:
      return 0;
    case ContestStatus.Live:
      return entry.estimatedPoint;
    case ContestStatus.Completed:
      return entry.awardedPoint ?? entry.estimatedPoint;
    default:
      return contest.totalPrize;
  }
}

/**
 * The entry's rank and score, with a late-swap button while a swap is possible, else a share
 * button.
 */
export function LiveFooter({ entry, contest, jump }: EntryProps & { jump: Jump }) {
  const dispatch = useDispatch();
  const { nick } = useSelector(selectUserInfo);
  const { status = ContestStatus.Upcoming } = contest;
  const lineup = toRows(entry.lineupPositions ?? {});
  const ranking = getRanking(entry, IsSmallPhone);
  const teamScore = entry.fantasyPoint ?? 0;
  const figure = [styles.figure, isLongRanking(ranking) && styles.small];
  const canSwap =
    contest.lateSwap && status !== ContestStatus.Canceled && lineup.some(row => row.draftEnabled);

  const swap = () =>
    jump('MyContests.EditUserContest', {
      userContestId: entry.id ?? 0,
      title: '阵容详情',
      isBulkEdit: true,
      isLateSwapEdit: true,
    });
  const share = () =>
    dispatch(
      showShareLineup({
        visible: true,
        prize: getPrize({ entry, contest }) ?? 0,
        status,
        nick,
        teamScore,
        sportsId: entry.sportsId ?? contest.sportsId ?? 0,
        lineup,
        ranking,
        rewardTypeName: contest.rewardType?.name ?? '',
        startTime: createDateTimeString(contest.startTime, 'M/D HH:mm', false),
        useRealMap: true,
        lineupTemplateId: contest.lineupTemplateId,
      }),
    );

  return (
    <SubmitFooter style={styles.footer}>
      <View style={styles.figures}>
        <Text numberOfLines={1} allowFontScaling={false} style={styles.caption}>
          {'我的排名\u00a0'}
          <Text allowFontScaling={false} style={figure}>
            {ranking}
          </Text>
        </Text>
        <Text numberOfLines={1} allowFontScaling={false} style={styles.caption}>
          {'阵容评分\u00a0'}
          <Text allowFontScaling={false} style={figure}>
            {teamScore}
          </Text>
        </Text>
      </View>
      <Touchable style={styles.button} onPress={canSwap ? swap : share}>
        {canSwap ? null : <Image source={icons['sharelineup-icon']} style={styles.icon} />}
        <Text style={styles.label}>{canSwap ? '调整阵容' : '分享'}</Text>
      </Touchable>
    </SubmitFooter>
  );
}

const styles = StyleSheet.create({
  footer: {
    height: 50,
    paddingVertical: 0,
    paddingHorizontal: 0,
    backgroundColor: colors.dark.card,
  },
  figures: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: onPhone(space.s, space.m),
    paddingLeft: space.m,
  },
  caption: { ...fonts.regular, flexShrink: 1, fontSize: onPhone(10, 12), color: colors.dark.quiet },
  figure: { ...fonts.numberBold, fontSize: onPhone(17, 20), color: colors.dark.text },
  small: { fontSize: 16 },
  button: {
    width: ws(190),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    backgroundColor: colors.good,
  },
  icon: { width: onPhone(15, 20), height: onPhone(15, 20) },
  label: { ...text.body, ...fonts.medium, color: colors.onAction },
});
