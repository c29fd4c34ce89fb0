import type { ReactNode } from 'react';
import type { OverlayContainer, PopupRequest } from './state/popupUI';

type Saga = () => Generator;
type Close = () => void;

/**
 * What the service layer needs from the layers above it. The shell provides it once, before it
 * creates the store, so that nothing here imports a screen.
 */
export type AppPorts = {
  /** Sagas of the features. Each registers its watchers and returns. */
  authSaga: Saga;
  socialNetworkSaga: Saga;
  adsSaga: Saga;
  appleIapSaga: Saga;

  /** Whether the external app is installed. A rejection counts as false. */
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
  dismissOverlay: Close;
  showShareLineupDialog: (properties: PopupRequest & { onClose: Close }) => void;
  dismissShareLineupDialog: Close;
  showShareGuessGameDialog: (properties: PopupRequest & { onClose: Close }) => void;
  dismissShareGuessGameDialog: Close;
  showShareWebAppLinkDialog: (properties: PopupRequest & { onClose: Close }) => void;
  dismissShareWebAppLinkDialog: Close;

  /** These three render the overlay's content. */
  renderPromotionPage: (close: Close, activity: object) => ReactNode;
  modalNotificationCreator: (close: Close, alert: object) => ReactNode;
  modalNotificationVersionUpdateCreator: (close: Close, release: object) => ReactNode;

  /** Replaces the styles of promotion contests, by contest tag. */
  setPromotionContestTags: (tags: Record<string, object>) => void;
};

/** The shell fills this at start-up. Read its members at call time, not at module load. */
export const ports = {} as AppPorts;

export function fillPorts(given: Partial<AppPorts>) {
  Object.assign(ports, given);
}
