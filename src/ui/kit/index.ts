/** The everyday widgets, pictures and emblems for the screens. */
export { AnimationContainer } from './AnimationContainer';
export { AsyncComponent } from './AsyncComponent';
export { AvatarDrawer } from './AvatarDrawer';
export { Disclaimer } from './Disclaimer';
export { getCurrentTheme } from './getCurrentTheme';
export { Icon } from './Icon';
export { ImageInCircle } from './ImageInCircle';
export { IonIcon } from './IonIcon';
export { Loading, LoadingOptions } from './Loading';
export { MenuBtn } from './MenuBtn';
export { NavBarFilter } from './NavBarFilter';
export { NetworkImage } from './NetworkImage';
export { NumberSelector } from './NumberSelector';
export { OneTimeFloatingButton } from './OneTimeFloatingButton';
export { PurchasableItems } from './PurchasableItems';
export { RadioButtonGroup } from './RadioButtonGroup';
export { RadioCheckedButton } from './RadioCheckedButton';
export { icons } from './registries/icons';
export {
  afcLogos,
  cbaLogos,
  cslLogos,
  dota2Logos,
  eplLogos,
  fwcLogos,
  kogLogos,
  lckLogos,
  lcsEULogos,
  lcsNALogos,
  llgLogos,
  lplLogos,
  nbaLogos,
  uclLogos,
} from './registries/teamLogos';
export { Selector } from './Selector';
export { TabStyleMenu } from './TabStyleMenu';
export { ZxText } from './ZxText';
