type Phone = {
  width: number;
  height: number;
  pixelRatio: number;
  isAndroid: boolean;
  /** The system bars that the app renders under. A browser usually reports none. */
  insets: { top: number; bottom: number };
};

const STATUS_BAR = 20;
const STATUS_BAR_WITH_NOTCH = 44;
const BAR = 44;
const TAB_BAR = 50;

/** Computes the layout constants. Sizes are designed for 750 × 1334 and scaled to the window. */
export function measureLayout({ width, height, pixelRatio, isAndroid, insets }: Phone) {
  const IsIphoneX = !isAndroid && height >= 812;
  const IsSmallPhone = isAndroid ? width <= 360 && pixelRatio < 3 : width <= 320;
  const widthScale = width / 750;
  const heightScale = height / 1334;
  const statusBar = insets.top || (IsIphoneX ? STATUS_BAR_WITH_NOTCH : STATUS_BAR);
  const NAVBAR_HEIGHT = BAR + statusBar;
  return {
    width,
    height,
    IsIphoneX,
    IsIphonePlus: !isAndroid && pixelRatio === 3,
    IsSmallPhone,
    IsLargePhone: width > 400,
    widthScale,
    heightScale,
    /** The system's bottom bar: Android's buttons or the home indicator. */
    BOTTOM_INSET: insets.bottom,
    /** Includes `BOTTOM_INSET`. */
    TABBAR_HEIGHT: TAB_BAR + insets.bottom,
    STATUS_BAR_HEIGHT: STATUS_BAR,
    IPHONEX_STATUS_BAR_HEIGHT: STATUS_BAR_WITH_NOTCH,
    /** Includes the status bar. */
    NAVBAR_HEIGHT,
    AndroidStatusBarHeight: isAndroid ? statusBar : 0,
    GENERAL_STATUS_BAR_HEIGHT: statusBar,
    MODAL_PADDING_TOP: NAVBAR_HEIGHT - (isAndroid ? 7 : 2),
    selectionModalMarginTop: (IsSmallPhone ? 250 : 320) * heightScale,
    pageMargin: 48 * widthScale,
    navBarButtonMargin: 15,
    navBarMiddleTextFontSize: IsSmallPhone ? 14 : 16,
  };
}
