import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getPointMallProfile } from '@/service/endpoints/mall';
import { type DeepLink, DeepLinkAction } from '@/shell/navigation/deepLinks';
import { DEFAULT_MODAL_DELAY_MS, navSetTimeout } from '@/shell/navigation/navDelays';
import {
  handleInternalJump,
  handleNavBarButtonPress,
  useNavigatorEvent,
} from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { hasTile, type MallItem } from '../itemKinds';
import { mallColors } from '../look';
import { BALANCE_BAR_HEIGHT, BalanceBar } from './BalanceBar';
import { MallSection } from './MallSection';

const PROFILE = { pointMallProfileId: 1, disableLoadingMask: true };

/** The home of the points mall, where gold coins are spent. */
export function Mall({ jump, navigator }: ScreenProps<'Setting.PointsMall'>) {
  const { data, status, reload } = useRequest(getPointMallProfile, PROFILE, { keepResult: true });
  const signInFirst = useSignInGate();
  const sections = useMemo(
    () =>
      (data?.sections ?? [])
        .map((section, index) => ({
          ...section,
          key: `${index}_${section.id ?? 0}`,
          items: section.items?.filter(hasTile) ?? [],
        }))
        .filter(({ items }) => items.length > 0),
    [data],
  );

  const open = useStableCallback((item: MallItem) =>
    jump('Setting.PointsMall.MallDetail', { item }),
  );
  const openRecord = () => signInFirst(() => jump('Setting.PointsMall.MallRecord'));
  // A popped screen can't push, so a deep link makes the tab's root open the mall again.
  const reopen = ({ path }: DeepLink) => {
    const action = DeepLinkAction.ExternalJump;
    const sendLink = () => navigator.handleDeepLink({ link: action, payload: { action, path } });
    navigator.popToRoot();
    navSetTimeout(sendLink, DEFAULT_MODAL_DELAY_MS, false);
  };
  useNavigatorEvent(
    navigator,
    event =>
      handleNavBarButtonPress(event, 'mall-record', openRecord) ||
      handleInternalJump(event, 'Setting.PointsMall', reopen),
  );

  return (
    <View style={styles.screen}>
      <Loadable
        status={status}
        hasData={sections.length > 0}
        onRetry={reload}
        empty="暂无商品"
        ground="light"
        style={styles.belowBalance}
      >
        <ScrollPage showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {sections.map(section => (
            <MallSection key={section.key} pointMallSection={section} onOpen={open} />
          ))}
        </ScrollPage>
      </Loadable>
      <BalanceBar />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mallColors.homeGround },
  belowBalance: { marginTop: BALANCE_BAR_HEIGHT },
  list: { paddingVertical: BALANCE_BAR_HEIGHT },
});
