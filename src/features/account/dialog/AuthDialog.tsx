import { type ReactElement, useEffect, useState } from 'react';
import { Animated, Image, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AuthDialogMode } from '@/foundation/codes/account';
import { height, IsSmallPhone, width } from '@/foundation/constants';
import { cancelFetch } from '@/service/httpAction';
import { type RootState, selectAuthModal } from '@/service/selectors';
import { setFormState, setLoginMode, toggleAuthDialog } from '@/service/state/auth';
import { handleAndroidBack, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { TouchShield } from '@/shell/screen/TouchShield';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { useFade } from '@/ui/kit/hooks/useFade';
import { useGlide } from '@/ui/kit/hooks/useGlide';
import { icons } from '@/ui/kit/registries/icons';
import { colors, TOUCH_TARGET } from '@/ui/kit/theme';
import { AuthDialogPager } from './AuthDialogPager';
import { CodePage } from './CodePage';
import { FirstPage } from './FirstPage';
import { looks } from './modes';
import { NewPasswordPage, PasswordLoginPage } from './PasswordPages';
import { ProtocolPage } from './ProtocolPage';
import { TermsLine } from './TermsLine';
import { useAuthForm } from './useAuthForm';

const RESIZE_MS = 250;

type Props = ScreenProps<'Modal.AuthDialog'>;

/** The sign-in dialog. Its form state is in the store, and the auth sagas close it. */
export function AuthDialog({ jump, navigator }: Props) {
  const dispatch = useDispatch();
  const { mode, showAuthDialog } = useSelector(selectAuthModal);
  const [position, setPosition] = useState({ mode, page: 0 });
  // A mode change resets the page index.
  const page = position.mode === mode ? position.page : 0;
  const cardHeight = useGlide(looks[mode].height, RESIZE_MS);
  const opacity = useFade(showAuthDialog);

  const close = () => {
    dispatch(cancelFetch());
    dispatch(toggleAuthDialog(false));
  };
  useNavigatorEvent(navigator, event => handleAndroidBack(event, close));
  useResetOnUnmount();

  const turnTo = (next: number) => {
    dispatch(setFormState({ password: '' }));
    Keyboard.dismiss();
    setPosition({ mode, page: next });
  };
  const setMode = (next: AuthDialogMode) => dispatch(setLoginMode({ mode: next }));
  const goBack = () => {
    turnTo(Math.max(page - 1, 0));
    if (mode === AuthDialogMode.UserProtocol) setMode(AuthDialogMode.Registration);
    else if (page === 0) setMode(AuthDialogMode.Default);
  };
  const pages = usePages({ mode, jump, setMode, turnTo });

  const { hasBack, hasClose } = looks[mode];
  return (
    <TouchShield style={styles.screen}>
      <Backdrop onPress={close} />
      <KeyboardAvoidingWrapper style={[styles.place, !showAuthDialog && styles.behind]}>
        <Animated.View accessibilityViewIsModal style={{ opacity }}>
          {/* The native driver can animate opacity but not height, so each has its own view. */}
          <Animated.View style={[styles.card, { height: cardHeight }]}>
            <Pressable
              accessible={false}
              tabIndex={-1}
              style={StyleSheet.absoluteFill}
              onPress={Keyboard.dismiss}
            />
            <AuthDialogPager index={page} pages={pages} />
            {hasBack ? (
              <Touchable accessibilityLabel="acc-btn-back" style={styles.back} onPress={goBack}>
                <Image
                  source={icons['arrow-back-lightgray']}
                  resizeMode="contain"
                  tintColor={colors.light.quiet}
                  style={styles.sign}
                />
              </Touchable>
            ) : null}
            {hasClose ? (
              <Touchable accessibilityLabel="acc-btn-close" style={styles.close} onPress={close}>
                <Image source={icons['x-gray']} resizeMode="contain" style={styles.sign} />
              </Touchable>
            ) : null}
          </Animated.View>
        </Animated.View>
      </KeyboardAvoidingWrapper>
    </TouchShield>
  );
}

AuthDialog.Type = 'auth.dialog';
AuthDialog.Modes = Object.freeze({ ...AuthDialogMode });

type PageActions = Pick<Props, 'jump'> & {
  mode: AuthDialogMode;
  setMode: (mode: AuthDialogMode) => void;
  turnTo: (page: number) => void;
};

function usePages({ mode, jump, setMode, turnTo }: PageActions): ReactElement[] {
  const { send } = useAuthForm();
  const check = (next: number) => () => send.codeCheck(() => turnTo(next));
  const newPassword = <NewPasswordPage key="reset" title="重置密码" onSubmit={send.newPassword} />;

  switch (mode) {
    case AuthDialogMode.Registration:
      return [
        <View key="code">
          <CodePage title="注册" button="下一步" onSubmit={check(1)} />
          <View style={styles.terms}>
            <TermsLine jump={jump} />
          </View>
        </View>,
        <NewPasswordPage key="password" title="设置密码" onSubmit={send.registration} />,
      ];
    case AuthDialogMode.LoginPassword:
      return [
        <PasswordLoginPage key="password" onForgotten={() => turnTo(1)} />,
        <CodePage key="code" title="找回密码" button="下一步" onSubmit={check(2)} />,
        newPassword,
      ];
    case AuthDialogMode.ChangePassword:
      return [
        <CodePage key="code" title="手机验证" button="下一步" onSubmit={check(1)} />,
        newPassword,
      ];
    case AuthDialogMode.LoginWechat:
    case AuthDialogMode.LoginQQ:
    case AuthDialogMode.LoginWeibo:
      return [
        <CodePage key="phone" title="绑定手机号" button="完成登录" onSubmit={send.socialPhone} />,
      ];
    case AuthDialogMode.UserProtocol:
      return [<ProtocolPage key="protocol" />];
    default:
      // `Default` and `LoginVCode` share one page, so an input keeps the focus that switched the
      // mode.
      return [<FirstPage key="first" onMode={setMode} jump={jump} />];
  }
}

/** The browser's Back button unmounts the dialog without calling `close`. */
function useResetOnUnmount() {
  const store = useStore<RootState>();
  useEffect(
    () => () => {
      const { showAuthDialog } = selectAuthModal(store.getState());
      if (showAuthDialog) store.dispatch(toggleAuthDialog(false));
    },
    [store],
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  place: { marginTop: (IsSmallPhone ? 0.07 : 0.1) * height },
  card: {
    width: 0.9 * width,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: colors.light.card,
  },
  behind: { zIndex: -1 },
  back: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sign: { width: 18, height: 18 },
  terms: { marginTop: 10 },
});
