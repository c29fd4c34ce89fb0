import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsSignedIn } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { colors } from '@/ui/kit/theme';
import { GuessGameCompletedPage } from './GuessGameCompletedPage';
import { GuessGameUpcomingPage } from './GuessGameUpcomingPage';

export type MyGuessGameContestsProps = {
  jump: Jump;
  /** The red dot. The host passes it while there are unseen results. */
  completedMark?: ReactNode;
  onPageChange: (page: 'upcoming' | 'completed') => void;
};

/** The user's guess games, before and after their start. */
export function MyGuessGameContests({
  jump,
  completedMark,
  onPageChange,
}: MyGuessGameContestsProps) {
  const isSignedIn = useSelector(selectIsSignedIn);
  const [index, setIndex] = useState(0);
  const hasNewResults = Boolean(completedMark);
  const pages = [
    {
      key: 'upcoming',
      render: () => (isSignedIn ? <GuessGameUpcomingPage jump={jump} /> : renderGuestHint()),
    },
    {
      key: 'completed',
      render: () =>
        isSignedIn ? (
          <GuessGameCompletedPage jump={jump} hasNewResults={hasNewResults} />
        ) : (
          renderGuestHint()
        ),
    },
  ] as const;

  const selectTab = (next: number) => {
    const { key } = pages[next];
    // Before the check: on a slow phone, `index` may not yet show the press before this one.
    setIndex(next);
    // A press on the active tab is ignored, unless it has a red dot to clear.
    if (next === index && !(hasNewResults && key === 'completed')) return;
    onPageChange(key);
  };
  return (
    <>
      <TabBar
        height={40}
        tabs={['未开始', { label: '已结束', mark: completedMark }]}
        index={index}
        onPress={selectTab}
        lineStyle={styles.line}
      />
      <TabPages canSwipe pages={pages} index={index} onIndexChange={selectTab} />
    </>
  );
}

const renderGuestHint = () => (
  <NoData
    theme={NoDataTheme.Dark}
    imageSource={require('@/assets/no-data-trophy.png')}
    text="登录后查看我的竞猜"
    textStyle={styles.hint}
  />
);

const styles = StyleSheet.create({
  hint: { color: colors.dark.quiet },
  line: { height: 1.5, backgroundColor: colors.accent },
});
