import { memo, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { isSuperstarLineup } from '@/foundation/contestRules';
import type { ContestParticipantDto } from '@/foundation/records';
import { selectUserId } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { syncLineupComparison } from '@/service/state/lineup';
import { DialogType } from '@/shell/modals/modalTypes';
import type { Jump } from '@/shell/navigation/routes';
import { COLUMN_STYLE, FIRST_COLUMN_WIDTH, MemberList } from '@/ui/kit/contest/lists/MemberList';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { colors, space, text } from '@/ui/kit/theme';
import { MemberProgressBar } from './MemberProgressBar';
import { OwnStanding } from './OwnStanding';
import { getProgressReferenceUserInfo, sortByRanking } from './race';
import type { EntryProps } from './types';

const ROW_HEIGHT = 58;

/** All entries of the contest, under the user's own standing. */
export const RankingPage = memo(function RankingPage(props: EntryProps & { jump: Jump }) {
  const { entry, contest, jump } = props;
  const dispatch = useDispatch();
  const userId = useSelector(selectUserId);
  const ranking = useMemo(() => sortByRanking(entry.opponents), [entry.opponents]);
  const scores = useMemo(() => ranking.map(row => row.fantasyPoint).join(), [ranking]);
  const reference = getProgressReferenceUserInfo(contest, ranking);

  const compareWith = useStableCallback((opponentLineup: ContestParticipantDto) => {
    const meLineup = ranking.find(row => row.userId === userId && row.id === entry.id);
    if (!meLineup || meLineup === opponentLineup) return;
    const hideSalary = isSuperstarLineup(contest.contestType);
    dispatch(syncLineupComparison({ meLineup, opponentLineup, hideSalary }));
    dispatch(toggleModal(DialogType.LineupComparison));
  });
  const celebrityId = contest.celebrityUser?.id;
  const celebrity = celebrityId ? ranking.find(row => row.userId === celebrityId) : undefined;

  return (
    <>
      <View style={styles.header}>
        <OwnStanding entry={entry} contest={contest} />
        <MemberProgressBar
          {...reference}
          userId={userId}
          fantasyPoint={entry.fantasyPoint}
          maxFantasyPoint={ranking[0]?.fantasyPoint}
          contestStatus={contest.status}
          contestRewardType={entry.contestRewardType}
          onPressAvatarHandler={celebrity && (() => compareWith(celebrity))}
        />
      </View>
      <MemberList
        // The list renders only once for each key.
        key={`${userId} ${contest.status} ${entry.awardedPoint} ${scores}`}
        type={MemberList.Type.Rank}
        list={ranking}
        rowHeight={ROW_HEIGHT}
        rowStyle={styles.row}
        userId={userId}
        userContestDetailId={entry.id}
        contestStatus={contest.status}
        celebrityUser={contest.celebrityUser}
        jump={jump}
        renderHeader={() => <ColumnTitles isLive={contest.status === ContestStatus.Live} />}
        onPressRow={compareWith}
      />
    </>
  );
});

const ColumnTitles = ({ isLive }: { isLive: boolean }) => (
  <View style={styles.titles}>
    <Text style={[styles.title, styles.rank]}>排名</Text>
    <Text style={[styles.title, styles.user]}>用户</Text>
    <Text style={[styles.title, COLUMN_STYLE]}>阵容评分</Text>
    <Text style={[styles.title, COLUMN_STYLE]}>{isLive ? '预计奖励' : '奖励'}</Text>
  </View>
);

const styles = StyleSheet.create({
  header: { gap: space.xs, paddingTop: space.m, backgroundColor: colors.dark.ground },
  titles: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    backgroundColor: colors.light.ground,
  },
  title: { ...text.small, color: colors.light.quiet },
  rank: { width: FIRST_COLUMN_WIDTH, paddingLeft: 10 },
  user: { flex: 1 },
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.light.line },
});
