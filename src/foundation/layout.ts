type Phone = {
  width: number;
  height: number;
  pixelRatio: number;
  isAndroid: boolean;
  /** Android's own, which differs from phone to phone */
  statusBarHeight: number;
};

const STATUS_BAR = 20;
const STATUS_BAR_WITH_NOTCH = 44;
const BAR = 44;

/** Sizes are designed on a sheet of 750 × 1334 and scaled to the phone. */
export function measureLayout({ width, height, pixelRatio, isAndroid, statusBarHeight }: Phone) {
  const IsIphoneX = !isAndroid && height >= 812;
  const IsSmallPhone = isAndroid ? width <= 360 && pixelRatio < 3 : width <= 320;
  const widthScale = width / 750;
  const heightScale = height / 1334;
  const iosStatusBar = IsIphoneX ? STATUS_BAR_WITH_NOTCH : STATUS_BAR;
  const NAVBAR_HEIGHT = BAR + iosStatusBar;
  return {
    width,
    height,
    IsIphoneX,
    IsIphonePlus: !isAndroid && pixelRatio === 3,
    IsSmallPhone,
    IsLargePhone: width > 400,
    widthScale,
    heightScale,
    TABBAR_HEIGHT: 50,
    STATUS_BAR_HEIGHT: STATUS_BAR,
    IPHONEX_STATUS_BAR_HEIGHT: STATUS_BAR_WITH_NOTCH,
    NAVBAR_HEIGHT,
    AndroidStatusBarHeight: statusBarHeight,
    GENERAL_STATUS_BAR_HEIGHT: isAndroid ? statusBarHeight : iosStatusBar,
    MODAL_PADDING_TOP: isAndroid ? NAVBAR_HEIGHT - STATUS_BAR - 7 : NAVBAR_HEIGHT - 2,
    selectionModalMarginTop: (IsSmallPhone ? 250 : 320) * heightScale,
    pageMargin: 48 * widthScale,
    navBarButtonMargin: 15,
    navBarMiddleTextFontSize: IsSmallPhone ? 14 : 16,
  };
}
