import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrizeTab, toInfoContext } from '@/features/lobby';
import { ContestStatus } from '@/foundation/codes/contests';
import type { ContestDto } from '@/foundation/records';
import { selectCelebScoringRules } from '@/service/selectors';
import { GameTeamList, GameTeamListDisplay } from '@/ui/kit/contest/lists/GameTeamList';
import { ContestRule } from '@/ui/kit/contest/rules/ContestRule';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { colors, radius, space } from '@/ui/kit/theme';

/** The two tabs of the contest dialog: the games, and the terms with the prizes. */
export function ContestTerms({ contest }: { contest: ContestDto }) {
  const [index, setIndex] = useState(0);
  const { ownerRewardPercentage } = useSelector(selectCelebScoringRules);
  const context = useMemo(
    () => toInfoContext(contest, ownerRewardPercentage),
    [contest, ownerRewardPercentage],
  );

  const renderGames = () => (
    <GameTeamList
      displayMode={GameTeamListDisplay.Grid}
      games={context.games}
      gamesMap={contest.gamesMap ?? {}}
      contentContainerStyle={styles.games}
    />
  );
  const renderPrizes = () => (
    <>
      <ContestRule {...context} style={styles.figures} />
      <PrizeTab
        context={context}
        sportsId={contest.sportsId}
        showsCelebrityPrizes={contest.status === ContestStatus.Completed}
      />
    </>
  );
  const pages = [
    { key: '比赛球队', render: renderGames },
    { key: '奖品设置', render: renderPrizes },
  ];
  return (
    <>
      <TabBar
        tabs={pages.map(({ key }) => key)}
        index={index}
        onPress={setIndex}
        style={styles.bar}
      />
      <View style={styles.card}>
        <TabPages pages={pages} index={index} onIndexChange={setIndex} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { marginBottom: space.s, backgroundColor: 'transparent' },
  card: { flex: 1, borderRadius: radius.l, backgroundColor: colors.light.card, overflow: 'hidden' },
  games: { paddingTop: space.s, paddingBottom: space.l },
  figures: {
    paddingLeft: 0,
    paddingRight: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
  },
});
