/**
 * Re-exports every dialog. The shell and the features import dialogs from their own files instead:
 * in a browser, importing this index would bundle all of them.
 */
export { Confirmation } from '@/shell/modals/Confirmation';
export { ModalConfirm } from '@/shell/modals/ModalConfirm';
export { ModalFilter } from '@/shell/modals/ModalFilter';
export { ModalNotification } from '@/shell/modals/ModalNotification';
export { ModalShowServiceProtocol } from '@/shell/modals/ModalShowServiceProtocol';
export { ModalTypes } from '@/shell/modals/modalTypes';
export { ModalPasswordPrompt } from '@/shell/modals/PasswordPrompt';
export { ModalSharing } from '@/shell/sharing/ModalSharing';
export { ModalUserInfo } from './account/userInfo/ModalUserInfo';
export { ModalCreatePost } from './community/forum/ModalCreatePost';
export { ModalForumEntry } from './community/forum/ModalForumEntry';
export { ModalGuessGameSubmitting } from './guessgame/entry/ModalGuessGameSubmitting';
export { ModalRules } from './guessgame/list/ModalRules';
export { ModalGuessGameAnswerComparison } from './guessgame/mine/ModalGuessGameAnswerComparison';
export { ModalPlayerProfile } from './lineup/profile/ModalPlayerProfile';
export { ModalContestRule } from './lobby/contestRule/ModalContestRule';
export { ModalContestSetting } from './mycontests/live/ModalContestSetting';
export { ModalLineupComparison } from './mycontests/live/ModalLineupComparison';
export { CelebChallengerComparison } from './news/ranking/CelebChallengerComparison';
export { ModalRedeemFlow } from './wallet/mall/confirm/ModalRedeemFlow';
