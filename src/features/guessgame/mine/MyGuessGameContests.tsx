import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsSignedIn } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { colors } from '@/ui/kit/theme';
import { GuessGameCompletedPage } from './GuessGameCompletedPage';
import { GuessGameUpcomingPage } from './GuessGameUpcomingPage';

export type MyGuessGameContestsProps = {
  jump: Jump;
  /** The red dot, while there are results that the user hasn't seen. */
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
  const hasNews = Boolean(completedMark);
  const pages = [
    { key: 'upcoming', render: () => isSignedIn && <GuessGameUpcomingPage jump={jump} /> },
    {
      key: 'completed',
      render: () => isSignedIn && <GuessGameCompletedPage jump={jump} hasNews={hasNews} />,
    },
  ] as const;

  const turnTo = (next: number) => {
    const { key } = pages[next];
    // A dot that has come up on the open tab goes with a press on that tab.
    if (next === index && !(hasNews && key === 'completed')) return;
    setIndex(next);
    onPageChange(key);
  };
  return (
    <>
      <TabBar
        height={40}
        tabs={['未开始', { label: '已结束', mark: completedMark }]}
        index={index}
        onPress={turnTo}
        lineStyle={styles.line}
      />
      <TabPages canSwipe pages={pages} index={index} onIndexChange={turnTo} />
    </>
  );
}

const styles = StyleSheet.create({ line: { height: 1.5, backgroundColor: colors.accent } });
