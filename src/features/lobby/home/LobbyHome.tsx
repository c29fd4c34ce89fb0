import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { SportsIdMap } from '@/foundation/constants';
import type { RootState } from '@/service/selectors';
import { showIntroTutorial } from '@/service/state/popupUI';
import {
  handleInternalJump,
  handleScreenDidAppear,
  useNavigatorEvent,
} from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { preloadRewardVideo } from '../rewardVideo';
import { AfterGames } from './AfterGames';
import { CreateContestButton } from './CreateContestButton';
import { LobbyBanners } from './carousel/LobbyBanners';
import { LobbyGuessGames } from './guessGames/LobbyGuessGames';
import { HeadToHeadRow } from './HeadToHeadRow';
import { LoadingTrouble } from './LoadingTrouble';
import { LobbyGames } from './LobbyGames';
import { HOME_BG_COLOR } from './look';
import { Notices, type NoticesHandle } from './Notices';
import { PromotionButtons } from './PromotionButtons';
import { ContestTabSection } from './sections/ContestTabSection';
import { TitleRow } from './TitleRow';
import { useRedDot } from './useRedDot';
import { useSections } from './useSections';

/**
 * The app's first tab. It holds no state and selects nothing from the store: each child does that
 * itself, so a store change re-renders only that child.
 */
export function LobbyHome({ jump, navigator }: ScreenProps<'Lobby'>) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const signInFirst = useSignInGate();
  const later = useTimeout();
  const { order, scroll, measureTop, handlers } = useSections();
  const notices = useRef<NoticesHandle>(null);

  const cleanTabRedDot = useRedDot(navigator);
  const hasAppeared = useRef(false);
  useNavigatorEvent(
    navigator,
    event =>
      handleScreenDidAppear(event, () => {
        cleanTabRedDot();
        if (!hasAppeared.current) preloadRewardVideo(store);
        hasAppeared.current = true;
      }) ||
      handleInternalJump(event, 'Lobby.GuessGameList', () => {
        navigator.popToRoot();
        later(() => jump('Lobby.GuessGameList'), 350, false);
      }),
  );

  const openLottery = () => {
    notices.current?.dismissLottery();
    jump('Lobby.Lotto');
  };
  const onLottery = useStableCallback(() => signInFirst(openLottery, 600));
  const startTutorial = useStableCallback(() => {
    const onTutorialEnd = () => {
      dispatch(showIntroTutorial({ visible: false }));
      notices.current?.dismissTutorial();
    };
    dispatch(showIntroTutorial({ visible: true, onTutorialEnd }));
  });
  const openHeadToHead = useStableCallback(() =>
    jump('Lobby.SportsEntry', { sportsId: SportsIdMap.NBA }),
  );

  return (
    <View style={styles.page}>
      <TitleRow onLottery={onLottery} onTutorial={startTutorial} />
      <ScrollPage ref={scroll}>
        <View onLayout={({ nativeEvent }) => measureTop(nativeEvent.layout.height)}>
          <LobbyGames jump={jump} navigator={navigator} />
          <LobbyBanners jump={jump} />
          <AfterGames>
            <HeadToHeadRow onPress={openHeadToHead} />
          </AfterGames>
        </View>
        <AfterGames>
          <LoadingTrouble />
          <PromotionButtons jump={jump} />
          {order.map((categoryName, index) => (
            <ContestTabSection
              // biome-ignore lint/suspicious/noArrayIndexKey: the config may list a group twice
              key={index}
              index={index}
              categoryName={categoryName}
              jump={jump}
              style={styles.section}
              {...handlers}
            />
          ))}
          <CreateContestButton
            onPress={() =>
              signInFirst(() =>
                jump('Community.CreateCustomContest', {
                  initialType: 1,
                  backToLobbyOnComplete: true,
                }),
              )
            }
          />
          <LobbyGuessGames jump={jump} />
        </AfterGames>
      </ScrollPage>
      <AfterGames>
        <Notices ref={notices} />
      </AfterGames>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: HOME_BG_COLOR },
  section: { marginBottom: 3, backgroundColor: HOME_BG_COLOR },
});
