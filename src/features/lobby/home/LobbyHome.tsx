import dayjs from 'dayjs';
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { SportsIdMap, width } from '@/foundation/constants';
import {
  type RootState,
  selectCarousel,
  selectIsReviewVersion,
  selectUserInfo,
} from '@/service/selectors';
import { showIntroTutorial } from '@/service/state/popupUI';
import {
  handleInternalJump,
  handleScreenDidAppear,
  handleScreenDidDisappear,
  useNavigatorEvent,
} from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { ws } from '@/ui/kit/contest/units';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { preloadRewardVideo } from '../rewardVideo';
import { LobbyScoreBoard } from '../scoreboard/ScoreBoardStrip';
import { AfterGames } from './AfterGames';
import { CreateContestButton } from './CreateContestButton';
import { createCarouselItems, type PreparedItem } from './carousel/createCarouselItems';
import { HomeCarousel } from './carousel/HomeCarousel';
import { LobbyGuessGames } from './guessGames/LobbyGuessGames';
import { HeadToHeadRow } from './HeadToHeadRow';
import { LoadingTrouble } from './LoadingTrouble';
import { HOME_BG_COLOR } from './look';
import { Notices, type NoticesHandle } from './Notices';
import { PromotionButtons } from './PromotionButtons';
import { ContestTabSection } from './sections/ContestTabSection';
import { TitleRow } from './TitleRow';
import { useRedDot } from './useRedDot';
import { useSections } from './useSections';

/** The games are fetched anew at each appearance, but not twice within a second. */
const getFetchKey = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** The first tab, where every player starts. */
export function LobbyHome({ jump, navigator }: ScreenProps<'Lobby'>) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const signInFirst = useSignInGate();
  const later = useTimeout();
  const [visible, setVisible] = useState(false);
  const [scoreBoardFetchKey, setScoreBoardFetchKey] = useState(getFetchKey);
  const isReviewVersion = useSelector(selectIsReviewVersion);
  const banners = useSelector(selectCarousel)?.lobby;
  const avatarUrl = useSelector((state: RootState) => selectUserInfo(state).avatarUrl);
  const { order, scroll, measureTop, handlers } = useSections();
  const notices = useRef<NoticesHandle>(null);

  const cleanTabRedDot = useRedDot(navigator);
  const hasAppeared = useRef(false);
  useNavigatorEvent(
    navigator,
    event =>
      handleScreenDidAppear(event, () => {
        cleanTabRedDot();
        setVisible(true);
        // The first time the games are on their way already.
        if (hasAppeared.current) setScoreBoardFetchKey(getFetchKey());
        else preloadRewardVideo(store);
        hasAppeared.current = true;
      }) ||
      handleScreenDidDisappear(event, () => setVisible(false)) ||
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

  const carouselItems = useMemo(
    () => createCarouselItems(Array.isArray(banners) ? banners : [], isReviewVersion),
    [banners, isReviewVersion],
  );
  const onCarouselItemPress = useCallback(
    (item: PreparedItem) => item.onPressHandler?.({ jump, signInFirst }),
    [jump, signInFirst],
  );
  const onGamePress = useCallback(
    (sportsId: number) => jump('News.SportsSchedule', { initialSportsId: sportsId }),
    [jump],
  );

  return (
    <View style={styles.page}>
      <TitleRow onLottery={onLottery} onTutorial={startTutorial} />
      <ScrollPage ref={scroll}>
        <View onLayout={({ nativeEvent }) => measureTop(nativeEvent.layout.height)}>
          <LobbyScoreBoard fetchKey={scoreBoardFetchKey} onPress={onGamePress} />
          {carouselItems.length ? (
            <HomeCarousel
              {...carouselSizes}
              items={carouselItems}
              isPaused={!visible}
              onItemPress={onCarouselItemPress}
            />
          ) : null}
          <HeadToHeadRow avatarUrl={avatarUrl} onPress={openHeadToHead} />
        </View>
        <AfterGames>
          <LoadingTrouble />
          <PromotionButtons jump={jump} />
          {order.map((categoryName, index) => (
            <ContestTabSection
              // biome-ignore lint/suspicious/noArrayIndexKey: a group may stand there twice
              key={index}
              index={index}
              categoryName={categoryName}
              hideCountdownTimer={!visible}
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
          <LobbyGuessGames jump={jump} isVisible={visible} />
        </AfterGames>
      </ScrollPage>
      <Notices ref={notices} />
    </View>
  );
}

const carouselSizes = {
  sliderWidth: width,
  sliderHeight: ws(300),
  itemWidth: ws(566),
  itemHeight: ws(300),
  inactiveSlideScale: 0.85,
  inactiveSlideOpacity: 0.3,
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: HOME_BG_COLOR },
  section: { marginBottom: 3, backgroundColor: HOME_BG_COLOR },
});
