export {
  dismissAllModals,
  dismissModal,
  isModalShown,
  showModal,
  startSingleScreenApp,
  startTabBasedApp,
} from './commands';
export { NavigationRoot } from './NavigationRoot';
export { onScreenAppearance, registerScreen } from './screens';
export type * from './types';
