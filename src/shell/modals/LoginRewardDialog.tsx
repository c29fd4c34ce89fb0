import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { width } from '@/foundation/constants';
import { type RootState, selectLoginRewards } from '@/service/selectors';
import { type LoginRewards, showLoginRewards } from '@/service/state/popupUI';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { PageStrip } from '@/ui/kit/tabs/PageStrip';
import { colors, radius, text } from '@/ui/kit/theme';
import { WhiteNavBar } from '../navigation/navBars';
import {
  handleAndroidBack,
  handleScreenDidAppear,
  useNavigatorEvent,
} from '../navigation/navigatorEvents';
import type { ScreenProps } from '../navigation/routes';
import { ShareRule } from './invitation/ShareRule';
import { RewardCard } from './RewardCard';
import { buildReardStringArray, ViewModes } from './rewardTexts';
import { TrophyFace } from './TrophyFace';
import { useOnDismissed } from './useOnDismissed';
import { whileShown } from './whileShown';

const nothing: LoginRewards = { viewMode: ViewModes.Hidden };

/**
 * Shows winnings or a sign-in reward. A saga waits for it to close, so every way of closing it must
 * dispatch `showLoginRewards` with `Hidden`.
 */
export function LoginRewardDialog({ navigator }: ScreenProps<'Modal.LoginRewardDialog'>) {
  const store = useStore<RootState>();
  const stored = useSelector(selectLoginRewards) ?? nothing;
  // The store is already cleared during the closing animation, so the last rewards are kept.
  const lastShown = useRef(stored);
  if (stored.viewMode !== ViewModes.Hidden) lastShown.current = stored;
  const rewards = lastShown.current;

  const dispatchClosed = () =>
    store.dispatch(showLoginRewards({ viewMode: ViewModes.Hidden, winReward: 0 }));
  const closeDialog = whileShown('Modal.LoginRewardDialog', dispatchClosed);
  useOnDismissed('Modal.LoginRewardDialog', () => {
    if (selectLoginRewards(store.getState())?.viewMode !== ViewModes.Hidden) dispatchClosed();
  });
  const [page, setPage] = useState(0);
  useNavigatorEvent(
    navigator,
    event =>
      handleAndroidBack(event, () => (page ? setPage(0) : closeDialog())) ||
      // A second reward dialog covered this one, and closing it has cleared the rewards of both.
      handleScreenDidAppear(event, () => {
        if (stored.viewMode === ViewModes.Hidden) navigator.dismissModal();
      }),
  );

  if (rewards.viewMode === ViewModes.Win) {
    return (
      <TrophyFace amount={rewards.winReward}>
        <Touchable style={styles.close} onPress={closeDialog}>
          <Text style={styles.closeText}>点击关闭</Text>
        </Touchable>
      </TrophyFace>
    );
  }
  // The second page holds the invitation rules.
  return (
    <PageStrip
      index={page}
      pageWidth={width}
      pages={[
        <RewardCard
          key="card"
          lines={buildReardStringArray(rewards)}
          onClose={closeDialog}
          onShowRules={() => setPage(1)}
        />,
        <View key="rules" style={styles.rules}>
          <WhiteNavBar navigator={navigator} title="活动规则" onBackHandler={() => setPage(0)} />
          <ShareRule />
        </View>,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    bottom: 60,
    alignSelf: 'center',
    width: 150,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: radius.round,
  },
  closeText: { ...text.body, color: colors.dark.text },
  rules: { flex: 1 },
});
