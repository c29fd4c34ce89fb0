import { Image, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CouponEventTypes, IsSmallPhone } from '@/foundation/constants';
import { numToThousandth } from '@/foundation/helpers';
import { getUserInfo, getUserPointLogs } from '@/service/endpoints/user';
import { selectUserInfo } from '@/service/selectors';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { useRequest } from '@/shell/screen/useRequest';
import { ExListView } from '@/ui/kit/list/ExListView';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { ledgerRows } from './LedgerRow';
import { toCouponEntry } from './ledgerEntries';
import { NoCoupons } from './NoCoupons';

const types = CouponEventTypes.join(',');

/** The coupon balance and the coupon ledger. */
export function CouponList({ navigator, jump }: ScreenProps<'Setting.CouponList'>) {
  useRequest(getUserInfo, { disableLoadingMask: true }, { keepResult: true });
  const { currentPromotionPoint } = useSelector(selectUserInfo);
  const pages = usePagedRequest(getUserPointLogs, { pageSize: 12, types, refreshing: true }, logs =>
    logs?.map(toCouponEntry),
  );

  return (
    <View style={styles.fill}>
      <NavBar
        navigator={navigator}
        title="参赛券"
        renderRightButton={() => (
          <NavRightButton
            rightBtnText="使用说明"
            rightBtnTextStyle={styles.help}
            onPress={() => jump('Setting.HowToPlay.AboutCoupon')}
          />
        )}
      />
      <View style={styles.header}>
        <Text style={styles.label}>我的参赛券</Text>
        <Text style={styles.balance}>{numToThousandth(currentPromotionPoint)}</Text>
        <Image source={icons['coupon-light']} resizeMode="contain" style={styles.coupon} />
        <Text numberOfLines={1} style={[styles.label, styles.hint]}>
          参赛时系统优先自动扣除
        </Text>
      </View>
      <ExListView
        {...pages}
        {...ledgerRows}
        noDataView={<NoCoupons onInvite={() => jump('Setting.ShareDetail')} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  help: { fontSize: 13 },
  // The hint wraps below a balance that leaves it no room.
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: space.xs,
    minHeight: ws(85),
    paddingVertical: space.xs,
    marginBottom: ws(20),
    paddingHorizontal: 22,
    backgroundColor: colors.light.ground,
  },
  label: { ...text.small, letterSpacing: IsSmallPhone ? 1 : 2.7, color: colors.light.text },
  balance: { ...fonts.numberBold, fontSize: 19, color: colors.light.text },
  coupon: { width: 18, height: 18 },
  hint: { flexGrow: 1, textAlign: 'right', color: colors.light.quiet },
});
