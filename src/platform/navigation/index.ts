export { BackArrowGuard } from './BackArrowGuard';
export { endVisit, startSingleScreenApp, startTabBasedApp } from './commands';
export { useDialogBack } from './dialogBack';
export { dismissAllModals, dismissModal, isModalShown, showModal } from './modals';
export { NavigationRoot } from './NavigationRoot';
export { DOUBLE_TAP_MS } from './ReturnShield';
export { useIsCovered, useIsCoveredRef, useIsOnTop } from './ScreenFrame';
export { onScreenAppearance, registerScreen } from './screens';
export type * from './types';
