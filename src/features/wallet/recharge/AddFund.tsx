import { StyleSheet, View } from 'react-native';
import { RenderNavRightBtn } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { useIsRechargeCheaper } from '@/ui/kit/hooks/useIsRechargeCheaper';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { space } from '@/ui/kit/theme';
import { ActivityConsent } from './ActivityConsent';
import { PACKAGE_HEIGHT, PackageTile } from './PackageTile';
import { PayButton } from './PayButton';
import { PaymentMethods } from './PaymentMethods';
import { TicketBalance } from './TicketBalance';
import { useRechargeOffer } from './useRechargeOffer';

/** Sells tickets: pushed from the Me tab, or as a modal over an entry that lacks them. */
export function AddFund(props: ScreenProps<'Setting.AddFund'>) {
  const { navigator, jump, shownInModal, successCallback } = props;
  const offer = useRechargeOffer();
  const { packages, methods } = offer;
  const isActivityOn = useIsRechargeCheaper();
  const bottomInset = useBottomInset();

  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, 'bill-record', () => jump('Setting.AddFund.BillRecord')),
  );
  const onPaid = () => {
    if (!navigator.isGone()) successCallback?.();
  };

  return (
    <View style={styles.fill}>
      {shownInModal ? (
        <NavBar
          navigator={navigator}
          title="充值"
          showBackButton={false}
          renderRightButton={() => (
            <RenderNavRightBtn
              text="关闭"
              textStyle={styles.close}
              onPress={() => navigator.dismissModal()}
            />
          )}
        />
      ) : null}
      <ScrollPage contentContainerStyle={styles.page}>
        <TicketBalance />
        <Loadable
          status={offer.status}
          hasData={packages.length > 0}
          onRetry={offer.reload}
          empty="暂无可购买的点券"
          ground="light"
          style={[styles.placeholder, methods.length === 0 && styles.grow]}
        >
          <View role="radiogroup" aria-label="充值金额" style={styles.packages}>
            {packages.map(item => (
              <PackageTile
                key={item.id}
                item={item}
                isSelected={item === offer.selectedItem}
                isActivityOn={isActivityOn}
                onPress={() => offer.selectItem(item)}
              />
            ))}
          </View>
        </Loadable>
        {methods.length > 1 ? (
          <PaymentMethods
            methods={methods}
            selected={offer.selectedMethod}
            onSelect={offer.selectMethod}
          />
        ) : null}
      </ScrollPage>
      <View style={[styles.footer, { paddingBottom: bottomInset + (isActivityOn ? 11 : 15) }]}>
        <View style={styles.row}>
          <PayButton offer={offer} onPaid={onPaid} />
        </View>
        {isActivityOn ? <ActivityConsent /> : null}
      </View>
    </View>
  );
}

const MARGIN = 20;
const GAP = 15;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: { fontSize: 14 },
  page: { flexGrow: 1, padding: MARGIN, paddingBottom: space.s },
  packages: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  // The placeholder is two rows high, so that the methods don't move while Apple's products load.
  placeholder: { flexGrow: 0, flexBasis: 'auto', minHeight: 2 * PACKAGE_HEIGHT + GAP },
  // Without methods the retry view gets the whole page, where it can move clear of the toast.
  grow: { flexGrow: 1 },
  footer: { paddingHorizontal: MARGIN, paddingTop: space.s },
  row: { flexDirection: 'row' },
});
