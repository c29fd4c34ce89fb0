/**
 * The dialogs that belong to no feature, and the ids of all. A feature's own dialogs come from that
 * feature's index.
 */
export { Confirmation } from './Confirmation';
export { InScreenDialog } from './InScreenDialog';
export { ModalConfirm } from './ModalConfirm';
export { DialogType, fullDialogId, ModalTypes } from './modalTypes';
