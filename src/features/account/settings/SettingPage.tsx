import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AuthDialogMode } from '@/foundation/codes/account';
import { IsIOS } from '@/foundation/constants';
import { askToConfirm } from '@/platform/askToConfirm';
import { buildSettings } from '@/platform/buildSettings';
import { callSocialNetworkApi } from '@/service/sagaActions';
import {
  type RootState,
  selectIsSignedIn,
  selectSocialNetwork,
  selectUserInfo,
} from '@/service/selectors';
import { logoutUserRequest, setLoginMode, startLoginSaga } from '@/service/state/auth';
import { DEFAULT_MODAL_DELAY_MS } from '@/shell/navigation/navDelays';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { useToast } from '@/ui/kit/hooks/useToast';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, radius, space, text } from '@/ui/kit/theme';
import { isBound, type SocialAccount, socialAccounts } from '../socialAccounts';
import { SettingRow, SocialNetworkLink } from './rows';

export function SettingPage({ jump, navigator }: ScreenProps<'Setting.SettingPage'>) {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsSignedIn);
  const userInfo = useSelector(selectUserInfo);
  const later = useTimeout();
  const loginOrBind = useLoginOrBind();

  const changePassword = () => {
    dispatch(startLoginSaga());
    dispatch(setLoginMode({ mode: AuthDialogMode.ChangePassword }));
  };
  const showPrivacyPolicy = () =>
    jump('Community.WebViewContainer', {
      source: buildSettings.PRIVACY_PAGE_URL ?? '',
      title: '隐私协议',
    });
  const logout = async () => {
    if (!(await askToConfirm('是否退出？', { isDestructive: true }))) return;
    dispatch(logoutUserRequest());
    later(navigator.pop, DEFAULT_MODAL_DELAY_MS, false);
  };

  return (
    <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.intro}>
        <Text role="heading" style={styles.heading}>
          账号绑定
        </Text>
        <Text style={styles.hint}>绑定后，可同步帐号数据</Text>
      </View>
      <View style={styles.block}>
        {socialAccounts.map(account => (
          <SocialNetworkLink
            key={account.platform}
            account={account}
            isBound={isBound(userInfo, account)}
            onPress={() => loginOrBind(account)}
          />
        ))}
      </View>
      <View style={styles.block}>
        <SettingRow label="修改密码" disabled={!isSignedIn} onPress={changePassword} />
        {IsIOS ? <SettingRow label="隐私协议" onPress={showPrivacyPolicy} /> : null}
      </View>
      {isSignedIn ? (
        <Touchable
          accessibilityLabel="acc-btn-quit"
          accessibilityHint="退出帐号"
          style={styles.quit}
          onPress={logout}
        >
          <Text style={styles.quitLabel}>退出帐号</Text>
        </Touchable>
      ) : null}
    </ScrollPage>
  );
}

/** Returns a handler that binds a social account to the user. A guest signs in first. */
function useLoginOrBind() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const signInFirst = useSignInGate();
  const toast = useToast();

  const bind = (account: SocialAccount) => {
    if (isBound(selectUserInfo(store.getState()), account)) return;
    const { platform: type, functionName, args, read } = account;
    const callback = (result: Parameters<typeof read>[0]) => {
      const credentials = read(result);
      if (credentials) dispatch(account.bind(credentials));
    };
    dispatch(callSocialNetworkApi({ type, functionName, args: args(), onSuccess: { callback } }));
  };

  return (account: SocialAccount) => {
    const isInstalled = selectSocialNetwork(store.getState())[account.platform]?.installed;
    if (isInstalled) signInFirst(() => bind(account));
    else toast(`请先安装${account.name}`);
  };
}

const GREEN = '#17c179';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.grounds.settings },
  content: { flexGrow: 1, paddingBottom: space.xxl },
  intro: { paddingHorizontal: space.l, paddingTop: space.xl, paddingBottom: space.m },
  heading: { ...text.heading, fontWeight: 'bold', color: colors.light.text },
  hint: { ...text.small, marginTop: space.xs, color: colors.light.quiet },
  block: { marginBottom: space.l, backgroundColor: colors.light.card },
  quit: {
    height: 46,
    marginTop: 'auto',
    marginHorizontal: space.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: GREEN,
    borderRadius: radius.round,
  },
  quitLabel: { ...text.heading, color: GREEN },
});
