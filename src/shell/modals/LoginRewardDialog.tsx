import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { ShareRule } from '@/features/account/invite';
import { GENERAL_STATUS_BAR_HEIGHT, NAVBAR_HEIGHT, width } from '@/foundation/constants';
import { dismissModal } from '@/platform/navigation';
import { type RootState, selectLoginRewards } from '@/service/selectors';
import { type LoginRewards, showLoginRewards } from '@/service/state/popupUI';
import { Icon } from '@/ui/kit/Icon';
import { PageStrip } from '@/ui/kit/PageStrip';
import { Touchable } from '@/ui/kit/Touchable';
import { colors, radius, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { handleAndroidBack, handleScreenDidAppear, useNavigatorEvent } from '../navigatorEvents';
import type { ScreenProps } from '../routes';
import { RewardCard } from './RewardCard';
import { buildReardStringArray, ViewModes } from './rewardTexts';
import { TrophyFace } from './TrophyFace';
import { useUnaskedEnd } from './useUnaskedEnd';
import { whileShown } from './whileShown';

const nothing: LoginRewards = { viewMode: ViewModes.Hidden };

/**
 * What the user has won or was given. Whoever shows it waits for it to be closed, so every way out
 * ends in the same action.
 */
export function LoginRewardDialog({ navigator }: ScreenProps<'Modal.LoginRewardDialog'>) {
  const store = useStore<RootState>();
  const stored = useSelector(selectLoginRewards) ?? nothing;
  // While it slides away the store is empty already.
  const lastShown = useRef(stored);
  if (stored.viewMode !== ViewModes.Hidden) lastShown.current = stored;
  const rewards = lastShown.current;

  const tellClosed = () =>
    store.dispatch(showLoginRewards({ viewMode: ViewModes.Hidden, winReward: 0 }));
  const closeDialog = whileShown('Modal.LoginRewardDialog', tellClosed);
  useUnaskedEnd('Modal.LoginRewardDialog', () => {
    if (selectLoginRewards(store.getState())?.viewMode !== ViewModes.Hidden) tellClosed();
  });
  useNavigatorEvent(
    navigator,
    event =>
      handleAndroidBack(event, closeDialog) ||
      // It lay beneath another one, and closing that has closed both.
      handleScreenDidAppear(event, () => {
        if (stored.viewMode === ViewModes.Hidden) dismissModal();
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
  return <CardAndRules lines={buildReardStringArray(rewards)} onClose={closeDialog} />;
}

type Props = { lines: ReturnType<typeof buildReardStringArray>; onClose: () => void };

/** The activity's rules lie one page beyond the card. */
function CardAndRules({ lines, onClose }: Props) {
  const [page, setPage] = useState(0);
  return (
    <PageStrip
      index={page}
      pageWidth={width}
      pages={[
        <RewardCard key="card" lines={lines} onClose={onClose} onShowRules={() => setPage(1)} />,
        <View key="rules" style={styles.rules}>
          <View style={styles.bar}>
            <Touchable aria-label="返回" style={styles.back} onPress={() => setPage(0)}>
              <Icon name="angle-left" size={32} color={colors.light.text} />
            </Touchable>
            <Text role="heading" style={styles.title}>
              活动规则
            </Text>
            <View style={styles.back} />
          </View>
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
    borderColor: '#ffffff',
    borderRadius: radius.round,
  },
  closeText: { ...text.body, color: '#ffffff' },
  rules: { flex: 1, backgroundColor: '#e3e4ea' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: NAVBAR_HEIGHT,
    paddingTop: GENERAL_STATUS_BAR_HEIGHT,
    backgroundColor: colors.light.card,
  },
  back: {
    width: TOUCH_TARGET + 12,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...text.heading, color: colors.light.text },
});
