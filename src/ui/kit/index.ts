/** The kit's common widgets, pictures and team logos. */

export { AsyncComponent } from './appearing/AsyncComponent';
export { MenuBtn } from './buttons/MenuBtn';
export { OneTimeFloatingButton } from './buttons/OneTimeFloatingButton';
export { Loading, LoadingOptions } from './feedback/Loading';
export { NumberSelector } from './forms/NumberSelector';
export { PurchasableItems } from './forms/PurchasableItems';
export { RadioButtonGroup } from './forms/RadioButtonGroup';
export { RadioCheckedButton } from './forms/RadioCheckedButton';
export { Selector } from './forms/Selector';
export { getCurrentTheme } from './getCurrentTheme';
export { AnimationContainer } from './pictures/AnimationContainer';
export { AvatarDrawer } from './pictures/AvatarDrawer';
export { Icon } from './pictures/Icon';
export { ImageInCircle } from './pictures/ImageInCircle';
export { IonIcon } from './pictures/IonIcon';
export { NetworkImage } from './pictures/NetworkImage';
export { NavBarFilter } from './refinement/NavBarFilter';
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
export { TabStyleMenu } from './tabs/TabStyleMenu';
export { Disclaimer } from './text/Disclaimer';
export { ZxText } from './text/ZxText';
