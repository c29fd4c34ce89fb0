/**
 * The dialogs that belong to no feature, and the ids of all. A feature's own dialogs come from that
 * feature's index.
 */

export { ModalSharing } from '../sharing/ModalSharing';
export { Confirmation } from './Confirmation';
export { InScreenDialog } from './InScreenDialog';
export { ModalConfirm } from './ModalConfirm';
export { ModalFilter } from './ModalFilter';
export { ModalNotification, modalNotificationCreator } from './ModalNotification';
export { ModalShowServiceProtocol } from './ModalShowServiceProtocol';
export { DialogType, fullDialogId, ModalTypes } from './modalTypes';
export { ModalPasswordPrompt } from './PasswordPrompt';
