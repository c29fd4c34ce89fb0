import {
  dismissModal,
  isModalShown,
  type ModalAnimation,
  type Navigator,
  type NavigatorStyle,
  type PassProps,
  showModal,
  startSingleScreenApp,
} from '@/platform/navigation';
import type { OverlayContainer } from '@/service/state/popupUI';
import { colors } from '@/ui/kit/theme';
import type { RouteName } from '../navigation/routes';
import { introTutorialPages } from './introPages';

type Settings = {
  style?: NavigatorStyle;
  /** Defaults to the platform's animation. */
  animationType?: ModalAnimation;
  /** The Android back key reaches the screen as the button "backPress". */
  takesBackKey?: boolean;
};

const modalRequest = (screen: RouteName, passProps: PassProps, settings: Settings) => ({
  screen,
  title: '',
  passProps,
  navigatorStyle: { navBarHidden: true, ...settings.style },
  navigatorButtons: {},
  animationType: settings.animationType,
  overrideBackPress: settings.takesBackKey,
});

/** Presents a route over whatever is showing. Every full-screen modal goes through here. */
export function showRouteAsModal(
  screen: RouteName,
  passProps: PassProps = {},
  settings: Settings = { animationType: 'slide-up' },
): void {
  showModal(modalRequest(screen, passProps, settings));
}

/** A translucent background, through which the screen beneath stays visible. */
export const dimmed: NavigatorStyle = {
  screenBackgroundColor: 'rgba(31, 34, 48, 0.65)',
  modalPresentationStyle: 'overFullScreen',
};

const fullScreenPicture: NavigatorStyle = {
  tabBarHidden: true,
  statusBarHidden: true,
  statusBarTextColorScheme: 'light',
  disabledBackGesture: true,
  screenBackgroundColor: colors.dark.ground,
};

export const showLoginRewardDialog = () =>
  showRouteAsModal(
    'Modal.LoginRewardDialog',
    {},
    { style: dimmed, animationType: 'slide-up', takesBackKey: true },
  );

export const showPlayerProfileDialog = (request: PassProps) =>
  showRouteAsModal('Modal.PlayerProfileDialog', request, {
    style: { statusBarTextColorScheme: 'dark' },
    animationType: 'slide-up',
  });

/** Each page is a screen in the modal's stack, so dismissing the modal closes all of them. */
export function showIntroTutorialModal(request: PassProps): void {
  let currentIdx = 0;
  const goNext = (navigator: Navigator) => {
    currentIdx += 1;
    navigator.push({
      screen: 'Modal.IntroTutorial',
      passProps: { args, pages: introTutorialPages, currentIdx },
      navigatorStyle: { navBarHidden: true, ...fullScreenPicture },
    });
  };
  const args = { ...request, goNext };
  showRouteAsModal(
    'Modal.IntroTutorial',
    { args, pages: introTutorialPages, currentIdx },
    { style: fullScreenPicture, animationType: 'slide-up' },
  );
}

export function showPageSwiperModal(request: PassProps): void {
  const settings = { style: fullScreenPicture };
  if (request.asNewApp) {
    startSingleScreenApp(
      modalRequest('Modal.PageSwiper', request, { ...settings, animationType: 'fade' }),
    );
  } else showRouteAsModal('Modal.PageSwiper', request, settings);
}

/** The splash ad has no dismiss function: its `onEnd` starts the tabs, which replace it. */
export const showSplashAdModal = (request: PassProps) =>
  startSingleScreenApp(
    modalRequest('Modal.SplashAd', request, { style: fullScreenPicture, animationType: 'fade' }),
  );

export const showPasswordPromptModal = (request: PassProps) =>
  showRouteAsModal('Modal.PasswordPrompt', request, { style: dimmed, animationType: 'slide-up' });

/**
 * Shows at most one overlay: an open one renders the store's content, so a newer request needs no
 * second screen. The overlay always takes the back key, since a newer request may set
 * `requireAction`.
 */
export function showOverlay(request: OverlayContainer): void {
  if (isModalShown('Modal.Overlay')) return;
  showRouteAsModal(
    'Modal.Overlay',
    { args: request },
    { style: { tabBarHidden: true, ...dimmed }, animationType: 'none', takesBackKey: true },
  );
}

export const showShareLineupDialog = (request: PassProps) =>
  showRouteAsModal('Modal.ShareLineupDialog', request);

export const showShareGuessGameDialog = (request: PassProps) =>
  showRouteAsModal('Modal.ShareGuessGameDialog', request, {
    style: { statusBarHidden: true },
    animationType: 'slide-up',
  });

const bare = { tabBarHidden: true, statusBarHidden: true } as const;

export const showShareWebAppLinkDialog = (request: PassProps) =>
  showRouteAsModal('Modal.ShareWebAppLinkDialog', request, {
    style: { ...bare, ...dimmed, screenBackgroundColor: 'transparent' },
    animationType: 'slide-up',
  });

export const showLightBox = (request: PassProps) =>
  showRouteAsModal('Modal.LightBox', request, {
    style: { ...bare, ...dimmed, screenBackgroundColor: 'rgba(31, 34, 48, 0.95)' },
    animationType: 'slide-up',
  });

export const showAddFundsDialog = (request: PassProps = {}) =>
  showRouteAsModal('Setting.AddFund', { shownInModal: true, ...request });

/**
 * Creates a function that dismisses this modal even if it is covered, and does nothing if it isn't
 * shown.
 */
const dismissalOf = (screen: RouteName) => () => dismissModal({ screen });

export const dismissOverlay = dismissalOf('Modal.Overlay');
export const dismissLoginRewardDialog = dismissalOf('Modal.LoginRewardDialog');
export const dismissPlayerProfileDialog = dismissalOf('Modal.PlayerProfileDialog');
export const dismissIntroTutorial = dismissalOf('Modal.IntroTutorial');
export const dismissPageSwiper = dismissalOf('Modal.PageSwiper');
export const dismissPasswordPrompt = dismissalOf('Modal.PasswordPrompt');
export const dismissShareLineupDialog = dismissalOf('Modal.ShareLineupDialog');
export const dismissShareGuessGameDialog = dismissalOf('Modal.ShareGuessGameDialog');
export const dismissShareWebAppLinkDialog = dismissalOf('Modal.ShareWebAppLinkDialog');
export const dismissLightBox = dismissalOf('Modal.LightBox');
export const dismissAddFundsDialog = dismissalOf('Setting.AddFund');

/** Opens the recharge screen as a modal, for an entry that the user has too few tickets for. */
export function jumpToAddFunds(navigator?: Navigator, onPaid?: () => void): void {
  if (navigator?.isGone()) return;
  showAddFundsDialog({
    successCallback: () => {
      dismissAddFundsDialog();
      onPaid?.();
    },
  });
}

/** The code of a refusal for too few tickets or gold coins. */
export const NOT_ENOUGH_FUNDS = 303;

/**
 * Opens the recharge screen if the failure is a lack of tickets, and returns whether it did. For an
 * unmounted screen it returns false, so that the caller shows its toast instead.
 */
export function onFailureJumpToAddFunds(
  navigator?: Navigator,
  failure?: { code?: unknown },
): boolean {
  if (Number(failure?.code) !== NOT_ENOUGH_FUNDS || navigator?.isGone()) return false;
  jumpToAddFunds(navigator);
  return true;
}
