import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IsIOS, pageMargin, UserAccountType, width } from '@/foundation/constants';
import { numToThousandth } from '@/foundation/helpers';
import { getUserInfo } from '@/service/endpoints/user';
import type { ApiFailure } from '@/service/httpAction';
import {
  selectAppConfig,
  selectIsReviewVersion,
  selectIsSignedIn,
  selectUserInfo,
} from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { wasRefused } from '@/service/tokens';
import { handleTabWasSelected, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { TabIndex } from '@/shell/navigation/tabs';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useIsRechargeCheaper } from '@/ui/kit/hooks/useIsRechargeCheaper';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { NetworkImage } from '@/ui/kit/pictures/NetworkImage';
import { icons } from '@/ui/kit/registries/icons';
import { radius, space } from '@/ui/kit/theme';
import { HomeHeader } from './HomeHeader';
import { MenuRow } from './MenuRow';
import { QuickButtons } from './QuickButtons';
import { useMessageBadge } from './useMessageBadge';

/** Reads the clock itself. In the page, that would render everything whenever the tab changes. */
const SaleMark = () => (useIsRechargeCheaper() ? SvgIcons.saleIcon(25) : null);

/** The root of the Me tab: the user's header, the wallet buttons and the menu. */
export function SettingHome({ jump, navigator }: ScreenProps<'Setting'>) {
  const dispatch = useDispatch();
  const user = useSelector(selectUserInfo);
  const isSignedIn = useSelector(selectIsSignedIn);
  const isInReview = useSelector(selectIsReviewVersion);
  const { inviteBanner, useZembrixMall } = useSelector(selectAppConfig)?.general ?? {};
  const signInFirst = useSignInGate();
  const messages = useMessageBadge(navigator);

  // These run after the sign-in gate, so they must be stable callbacks that see the new user.
  const refreshUserInfo = useStableCallback((refreshing: boolean) => {
    // The loading mask shows only while there is no user to display.
    const disableLoadingMask = user.id !== undefined;
    if (isSignedIn) dispatch(getUserInfo({ refreshing, disableLoadingMask }));
  });
  // A user whose record couldn't be read looks like a guest here, but needs no new sign-in.
  const login = () => {
    const openForm = () => dispatch(startLoginSaga());
    if (!isSignedIn || user.id !== undefined) return openForm();
    const callback = (failure: ApiFailure) => wasRefused(failure) && openForm();
    dispatch(getUserInfo({ onFailure: { callback } }));
  };
  const openInvite = useStableCallback(() =>
    jump('Setting.Invite', { isInvited: Boolean(user.isInvited) }),
  );
  useNavigatorEvent(navigator, event =>
    handleTabWasSelected(event, TabIndex.Setting, () => refreshUserInfo(false)),
  );

  const openMall = () => {
    if (useZembrixMall) return jump('Setting.PointsMall');
    const onBeforePop = () => {
      refreshUserInfo(true);
      return undefined;
    };
    signInFirst(() => jump('Setting.DuibaMall', { onBeforePop }));
  };
  const openProfile = () => {
    if (user.id !== undefined)
      jump('Setting.UserProfile', { userId: user.id, canEditProfile: true });
  };
  const openMessages = () => {
    messages.clear();
    jump('Setting.NotificationCenter');
  };
  const canShowAddFunds =
    IsIOS ||
    (!isInReview &&
      Boolean(user.username) &&
      user.accountType !== UserAccountType.InReviewDemoAccount);

  const mall = { label: '兑换商城', picture: icons.pointsMall, onPress: openMall };
  const recharge = {
    label: '充值',
    picture: icons.addfund,
    onPress: () => signInFirst(() => jump('Setting.AddFund')),
    mark: <SaleMark />,
  };
  const ledger = {
    label: '明细',
    picture: icons.record,
    onPress: () => signInFirst(() => jump('Setting.AccountRecord', { initialPage: 0 })),
  };
  const coupons = user.currentPromotionPoint ?? 0;

  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <HomeHeader
        user={user}
        newMessages={messages.count}
        onProfile={openProfile}
        onMessages={openMessages}
        onLogin={login}
      />
      <QuickButtons buttons={canShowAddFunds ? [mall, recharge, ledger] : [mall, ledger]} />
      {inviteBanner && !isInReview ? (
        <Touchable
          aria-label="邀请好友"
          style={styles.banner}
          onPress={() => signInFirst(() => jump('Setting.ShareDetail'))}
        >
          <NetworkImage
            key={inviteBanner}
            url={inviteBanner}
            targetWidth={BANNER_WIDTH}
            style={styles.picture}
          />
        </Touchable>
      ) : null}
      {isInReview ? null : (
        <MenuRow
          label="参赛券"
          note={coupons > 0 ? `剩余${numToThousandth(coupons)}` : undefined}
          onPress={() => signInFirst(() => jump('Setting.CouponList'))}
        />
      )}
      <MenuRow label="意见反馈" onPress={() => jump('Setting.Feedbacks')} />
      <MenuRow label="用户指南" onPress={() => jump('Setting.HowToPlay')} />
      <MenuRow label="设置" onPress={() => jump('Setting.SettingPage')} />
      {isInReview ? null : <MenuRow label="输入邀请码" onPress={() => signInFirst(openInvite)} />}
      <MenuRow label="关于我们" onPress={() => jump('Setting.AboutUs')} />
    </ScrollPage>
  );
}

const BANNER_WIDTH = width - 2 * pageMargin;

const styles = StyleSheet.create({
  content: { paddingBottom: space.l },
  banner: { alignItems: 'center', marginTop: space.l, marginBottom: space.xs },
  picture: { borderRadius: radius.m },
});
