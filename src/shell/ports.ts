import { qq } from '@/platform/social/qq';
import { weibo } from '@/platform/social/weibo';
import { weixin } from '@/platform/social/weixin';
import { type AppPorts, fillPorts } from '@/service/ports';
import * as show from './modals/show';

// Features that are still to come have nothing to watch and nothing to draw.
function* idle(): Generator {}
const nothing = () => null;

const outsideApps = { wechat: weixin, qq, weibo };

/** What the services call without knowing any screen. */
const appPorts: AppPorts = {
  authSaga: idle,
  socialNetworkSaga: idle,
  adsSaga: idle,
  appleIapSaga: idle,

  checkAppInstalled: platform => outsideApps[platform].isInstalled(),

  showLoginRewardDialog: show.showLoginRewardDialog,
  dismissLoginRewardDialog: show.dismissLoginRewardDialog,
  showPlayerProfileDialog: show.showPlayerProfileDialog,
  dismissPlayerProfileDialog: show.dismissPlayerProfileDialog,
  showIntroTutorialModal: show.showIntroTutorialModal,
  dismissIntroTutorial: show.dismissIntroTutorial,
  showPageSwiperModal: show.showPageSwiperModal,
  dismissPageSwiper: show.dismissPageSwiper,
  showSplashAdModal: show.showSplashAdModal,
  showPasswordPromptModal: show.showPasswordPromptModal,
  dismissPasswordPrompt: show.dismissPasswordPrompt,
  showLightBox: show.showLightBox,
  dismissLightBox: show.dismissLightBox,
  showOverlay: show.showOverlay,
  dismissOverlay: show.dismissOverlay,
  showShareLineupDialog: show.showShareLineupDialog,
  dismissShareLineupDialog: show.dismissShareLineupDialog,
  showShareGuessGameDialog: show.showShareGuessGameDialog,
  dismissShareGuessGameDialog: show.dismissShareGuessGameDialog,
  showShareWebAppLinkDialog: show.showShareWebAppLinkDialog,
  dismissShareWebAppLinkDialog: show.dismissShareWebAppLinkDialog,

  renderPromotionPage: nothing,
  modalNotificationCreator: nothing,
  modalNotificationVersionUpdateCreator: nothing,

  setPromotionContestTags: () => {},
};

export const connectPorts = () => fillPorts(appPorts);
