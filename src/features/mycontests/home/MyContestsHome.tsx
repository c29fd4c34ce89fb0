import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { MyGuessGameContests } from '@/features/guessgame';
import { TABBAR_HEIGHT } from '@/foundation/constants';
import { AnalyticsInstance } from '@/foundation/startup';
import { selectIsSignedIn } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { NavBar } from '@/shell/navigation/navBars';
import {
  handleScreenDidAppear,
  handleTabWasSelected,
  useNavigatorEvent,
} from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { TabIndex } from '@/shell/navigation/tabs';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { GameMode, ModeSwitch } from './ModeSwitch';
import { PagesBar, pageLabels } from './PagesBar';
import { RedDot } from './RedDot';
import { SignInPrompt } from './SignInPrompt';
import { StartedContests } from './StartedContests';
import { UpcomingContests } from './UpcomingContests';
import { useContestNews } from './useContestNews';
import { useLiveCount } from './useLiveCount';
import { useUpcomingContests } from './useUpcomingContests';

const UPCOMING = 0;
const COMPLETED = 2;
const screenViews = ['MyContestUpcoming', 'MyContestLive', 'MyContestCompleted'];

/** The root of the My contests tab: upcoming, live and completed entries, and guess games. */
export function MyContestsHome({ navigator, jump }: ScreenProps<'MyContests'>) {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsSignedIn);
  const { hasCompleted, hasGuessGame, markSeen } = useContestNews(navigator);
  useUserChange(() => navigator.popToRoot({ animated: false }));
  const [mode, setMode] = useState(GameMode.Contests);
  const [page, setPage] = useState(UPCOMING);
  const upcoming = useUpcomingContests(mode === GameMode.Contests && page === UPCOMING);
  const liveCount = useLiveCount();

  useNavigatorEvent(
    navigator,
    event =>
      handleScreenDidAppear(event, () => markSeen('isShowed')) ||
      handleTabWasSelected(event, TabIndex.MyContests, () =>
        AnalyticsInstance.trackScreenView(screenViews[UPCOMING]),
      ),
  );

  const showGuessGames = (shown: 'upcoming' | 'completed') => {
    if (shown === 'completed') markSeen('guessGameCompleted');
    AnalyticsInstance.trackScreenView(`MyGuessGame-${shown}`);
  };
  const changeMode = (next: GameMode) => {
    if (next === mode) return;
    setMode(next);
    if (next === GameMode.GuessGames) return showGuessGames('upcoming');
    setPage(UPCOMING);
    AnalyticsInstance.trackScreenView(screenViews[UPCOMING]);
    upcoming.reload();
  };
  const turnTo = (next: number) => {
    // Before the check: on a slow phone, `page` may not yet show the press before this one.
    setPage(next);
    // Also on a press on the open page, whose red dot may have come since.
    if (next === COMPLETED) markSeen('completed');
    if (next === page) return;
    if (next === UPCOMING) upcoming.reload();
    AnalyticsInstance.trackScreenView(screenViews[next]);
  };
  const signIn = () => dispatch(startLoginSaga());

  const pages = pageLabels.map((key, index) => ({
    key,
    render: () => {
      if (!isSignedIn) return null;
      if (index === UPCOMING) return <UpcomingContests {...upcoming} jump={jump} />;
      return (
        <StartedContests
          isCompleted={index === COMPLETED}
          tabLabel={key}
          isShown={index === page}
          hasNewResults={hasCompleted}
          jump={jump}
        />
      );
    },
  }));
  return (
    <View style={styles.page}>
      <NavBar
        navigator={navigator}
        showBackButton={false}
        renderMiddleButton={() => (
          <ModeSwitch mode={mode} hasNewGuessGame={hasGuessGame} onChange={changeMode} />
        )}
      />
      {mode === GameMode.GuessGames ? (
        <MyGuessGameContests
          jump={jump}
          completedMark={hasGuessGame ? <RedDot style={styles.dot} /> : null}
          onPageChange={showGuessGames}
        />
      ) : (
        <>
          <PagesBar
            index={page}
            onPress={turnTo}
            liveCount={liveCount}
            hasCompleted={hasCompleted}
          />
          <View style={styles.pages}>
            <TabPages pages={pages} index={page} onIndexChange={turnTo} />
            {isSignedIn ? null : <SignInPrompt onPress={signIn} />}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: TABBAR_HEIGHT - 2 },
  pages: { flex: 1 },
  dot: { top: 0, left: 2 },
});
