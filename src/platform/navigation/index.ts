export {
  dismissAllModals,
  dismissModal,
  isModalShown,
  showModal,
  startSingleScreenApp,
  startTabBasedApp,
} from './commands';
export { NavigationRoot } from './NavigationRoot';
export { useIsCovered, useIsOnTop } from './ScreenFrame';
export { onScreenAppearance, registerScreen } from './screens';
export type * from './types';
