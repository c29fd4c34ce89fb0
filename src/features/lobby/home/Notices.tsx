import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT } from '@/foundation/constants';
import {
  OneTimeFloatingButton,
  type OneTimeFloatingButtonHandle,
} from '@/ui/kit/buttons/OneTimeFloatingButton';
import { icons } from '@/ui/kit/registries/icons';

export type NoticesHandle = { dismissTutorial(): void; dismissLottery(): void };

const TUTORIAL = 'introTutorNotice';
const LOTTERY = 'lotteryTutorNotice';

/**
 * Two one-time tips under the title row's buttons. The second waits until the first is dismissed.
 */
export const Notices = memo(function Notices({ ref }: { ref?: Ref<NoticesHandle> }) {
  const tutorial = useRef<OneTimeFloatingButtonHandle>(null);
  const lottery = useRef<OneTimeFloatingButtonHandle>(null);
  useImperativeHandle(ref, () => ({
    dismissTutorial: () => tutorial.current?.onDismiss(),
    dismissLottery: () => lottery.current?.onDismiss(),
  }));
  return (
    <>
      <OneTimeFloatingButton
        ref={tutorial}
        uiStateKey={TUTORIAL}
        aria-label="新手教程，带你上场"
        style={[styles.notice, styles.right]}
      >
        <Image source={icons.home.uiFlagIntroTutor} style={styles.picture} />
      </OneTimeFloatingButton>
      <OneTimeFloatingButton
        ref={lottery}
        uiStateKey={LOTTERY}
        dependencyUiStateKeys={[TUTORIAL]}
        aria-label="六人阵容，赢累积奖池"
        style={[styles.notice, styles.left]}
      >
        <Image source={icons.home.uiFlagLottoTutor} style={styles.picture} />
      </OneTimeFloatingButton>
    </>
  );
});

const styles = StyleSheet.create({
  notice: { top: GENERAL_STATUS_BAR_HEIGHT + 35 },
  right: { right: 10 },
  left: { left: 10 },
  picture: { width: 148, height: 46, resizeMode: 'contain' },
});
