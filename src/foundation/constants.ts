import { Dimensions, PixelRatio } from 'react-native';
import { device } from '@/platform/device';
import { getSystemInsets } from '@/platform/systemBars';
import { measureLayout } from './layout';

export * from './appConstants';
export * from './codes/account';
export * from './codes/commerce';
export * from './codes/community';
export * from './codes/contests';
export * from './codes/guessGames';
export * from './codes/sports';
export { I18n } from './translations';

export const IsAndroid = device.isAndroid;
export const IsIOS = !IsAndroid;

/** The platform names that the services use. */
export enum Platform {
  IOS = 'ios',
  Android = 'android',
  Web = 'web',
  IOSIDFA = 'IOS_IDFA',
}

/** The layout is measured once, because the app doesn't rotate. */
export const {
  width,
  height,
  IsIphoneX,
  IsIphonePlus,
  IsSmallPhone,
  IsLargePhone,
  widthScale,
  heightScale,
  BOTTOM_INSET,
  TABBAR_HEIGHT,
  STATUS_BAR_HEIGHT,
  IPHONEX_STATUS_BAR_HEIGHT,
  NAVBAR_HEIGHT,
  AndroidStatusBarHeight,
  GENERAL_STATUS_BAR_HEIGHT,
  MODAL_PADDING_TOP,
  selectionModalMarginTop,
  pageMargin,
  navBarButtonMargin,
  navBarMiddleTextFontSize,
} = measureLayout({
  ...Dimensions.get('window'),
  pixelRatio: PixelRatio.get(),
  isAndroid: IsAndroid,
  insets: getSystemInsets(),
});

/** No more rewarded videos are offered after this many. */
export const AdmobMaxShowTimes = 20;

const disclaimer = '活动最终解释权归Tervana科技所有';
export const DisclaimerString = IsAndroid
  ? disclaimer
  : `${disclaimer}\n与设备生产商Apple Inc.公司无关`;
