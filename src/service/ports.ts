import type { ReactNode } from 'react';
import type { OverlayContainer, PopupRequest } from './state/popupUI';

type Saga = () => Generator;
type Close = () => void;

/**
 * What the service side needs from above. The shell hands it over once, before it creates the
 * store, so that nothing here imports a screen.
 */
export type AppPorts = {
  /** Sagas of the features. Each registers its watchers and returns. */
  authSaga: Saga;
  socialNetworkSaga: Saga;
  adsSaga: Saga;
  appleIapSaga: Saga;

  /** Whether the outside app is there. A failure counts as no. */
  checkAppInstalled: (platform: 'wechat' | 'qq' | 'weibo') => Promise<boolean>;

  showLoginRewardDialog: () => void;
  dismissLoginRewardDialog: Close;
  showPlayerProfileDialog: (properties: PopupRequest) => void;
  dismissPlayerProfileDialog: Close;
  showIntroTutorialModal: (properties: PopupRequest) => void;
  dismissIntroTutorial: Close;
  showPageSwiperModal: (properties: PopupRequest) => void;
  dismissPageSwiper: Close;
  showSplashAdModal: (properties: PopupRequest) => void;
  showPasswordPromptModal: (properties: PopupRequest) => void;
  dismissPasswordPrompt: Close;
  showLightBox: (properties: PopupRequest) => void;
  dismissLightBox: Close;
  showOverlay: (request: OverlayContainer) => void;
  /** Closes every modal screen when the flag is set, else the top one. */
  dismissOverlay: (all?: boolean) => void;
  showShareLineupDialog: (properties: PopupRequest & { onClose: Close }) => void;
  dismissShareLineupDialog: Close;
  showShareGuessGameDialog: (properties: PopupRequest & { onClose: Close }) => void;
  dismissShareGuessGameDialog: Close;
  showShareWebAppLinkDialog: (properties: PopupRequest & { onClose: Close }) => void;
  dismissShareWebAppLinkDialog: Close;

  /** Contents of the overlay. */
  renderPromotionPage: (close: Close, activity: object) => ReactNode;
  modalNotificationCreator: (close: Close, alert: object) => ReactNode;
  modalNotificationVersionUpdateCreator: (close: Close, release: object) => ReactNode;

  /** Replaces the looks of promotion contests, by contest tag. */
  setPromotionContestTags: (tags: Record<string, object>) => void;
};

/** Filled by the shell; read a member when you need it, not when your module loads. */
export const ports = {} as AppPorts;

export function fillPorts(given: Partial<AppPorts>) {
  Object.assign(ports, given);
}
