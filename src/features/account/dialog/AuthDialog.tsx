import { useEffect, useState } from 'react';
import { Animated, Image, Keyboard, Pressable, StyleSheet } from 'react-native';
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
import { looks } from './modes';
import { usePages } from './usePages';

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
  const fade = useFade(showAuthDialog);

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
        <Animated.View accessibilityViewIsModal style={fade}>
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
              <Touchable
                accessibilityLabel="acc-btn-back"
                accessibilityHint="返回"
                style={[styles.corner, styles.back]}
                onPress={goBack}
              >
                <Image
                  source={icons['arrow-back-lightgray']}
                  resizeMode="contain"
                  tintColor={colors.light.quiet}
                  style={styles.sign}
                />
              </Touchable>
            ) : null}
            {hasClose ? (
              <Touchable
                accessibilityLabel="acc-btn-close"
                accessibilityHint="关闭"
                style={[styles.corner, styles.close]}
                onPress={close}
              >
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
  corner: {
    position: 'absolute',
    top: 0,
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  back: { left: 0 },
  close: { right: 0 },
  sign: { width: 18, height: 18 },
});
