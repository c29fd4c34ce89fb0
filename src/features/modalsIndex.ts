/**
 * Every dialog, for the screens. Each belongs to the shell or to a feature; those import each other
 * directly, never through this file.
 */
export { Confirmation } from '@/shell/modals/Confirmation';
export { ModalConfirm } from '@/shell/modals/ModalConfirm';
export { ModalFilter } from '@/shell/modals/ModalFilter';
export { ModalNotification } from '@/shell/modals/ModalNotification';
export { ModalShowServiceProtocol } from '@/shell/modals/ModalShowServiceProtocol';
export { ModalTypes } from '@/shell/modals/modalTypes';
export { ModalPasswordPrompt } from '@/shell/modals/PasswordPrompt';
export { ModalSharing } from '@/shell/sharing/ModalSharing';
export { ModalCreatePost } from './community/forum/ModalCreatePost';
export { ModalForumEntry } from './community/forum/ModalForumEntry';
export { ModalRules } from './guessgame/list/ModalRules';
export { ModalPlayerProfile } from './lineup/profile/ModalPlayerProfile';
export { ModalContestRule } from './lobby/contestRule/ModalContestRule';
export { ModalContestSetting } from './mycontests/live/ModalContestSetting';
export { ModalLineupComparison } from './mycontests/live/ModalLineupComparison';
