import { fork } from 'redux-saga/effects';
import { authSaga } from '@/features/account';
import { adsSaga } from '@/features/lobby/ads/adsSaga';
import { appleIapSaga } from '@/features/wallet/payment/appleIapSaga';
import { alipaySaga, wechatPaySaga } from '@/features/wallet/payment/walletSagas';
import { type AppPorts, fillPorts } from '@/service/ports';
import { setPromotionContestTags } from '@/ui/kit/contest/tags/promotionTags';
import { UiUtils } from '@/ui/kit/contest/UiUtils';
import { modalNotificationCreator } from '../modals/ModalNotification';
import { modalNotificationVersionUpdateCreator } from '../modals/ModalVersionUpdate';
import * as show from '../modals/show';
import { socialNetworkSaga } from '../sharing/socialNetworkSaga';
import { SocialNetworkType } from '../sharing/socialNetworks';

function* sharingAndPaymentSaga(): Generator {
  yield fork(socialNetworkSaga);
  yield fork(wechatPaySaga);
  yield fork(alipaySaga);
}

/** The sagas and UI functions that the service layer calls but may not import. */
const appPorts: AppPorts = {
  authSaga,
  socialNetworkSaga: sharingAndPaymentSaga,
  adsSaga,
  appleIapSaga,

  checkAppInstalled: async platform =>
    (await SocialNetworkType[platform]?.checkAppInstallFn()) ?? false,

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

  // The wrappers defer evaluating these modules until the overlay opens.
  renderPromotionPage: (...given) => UiUtils.renderPromotionPage(...given),
  modalNotificationCreator: (...given) => modalNotificationCreator(...given),
  modalNotificationVersionUpdateCreator: (...given) =>
    modalNotificationVersionUpdateCreator(...given),

  setPromotionContestTags,
};

export const connectPorts = () => fillPorts(appPorts);
