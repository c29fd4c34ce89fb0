import { measureLayout } from './layout';
import { I18n } from './translations';

const android = { height: 640, isAndroid: true, insets: { top: 48, bottom: 48 } };
const iphone = { isAndroid: false, pixelRatio: 2, insets: { top: 0, bottom: 0 } };

test.each([
  [360, 2, { IsSmallPhone: true, IsLargePhone: false }],
  [360, 3, { IsSmallPhone: false, IsLargePhone: false }],
  [411, 2.6, { IsSmallPhone: false, IsLargePhone: true }],
])('an Android window %s wide at ratio %s', (width, pixelRatio, sizes) => {
  expect(measureLayout({ ...android, width, pixelRatio })).toMatchObject({
    ...sizes,
    IsIphoneX: false,
    IsIphonePlus: false,
    NAVBAR_HEIGHT: 92,
    MODAL_PADDING_TOP: 85,
    GENERAL_STATUS_BAR_HEIGHT: 48,
    TABBAR_HEIGHT: 98,
  });
});

test("an iPhone's bars take its real insets", () => {
  const insets = { top: 59, bottom: 34 };
  expect(measureLayout({ ...iphone, width: 393, height: 852, insets })).toMatchObject({
    NAVBAR_HEIGHT: 103,
    GENERAL_STATUS_BAR_HEIGHT: 59,
    TABBAR_HEIGHT: 84,
  });
});

test('without insets the status bar is guessed from the size of the window', () => {
  expect(measureLayout({ ...iphone, width: 375, height: 667 })).toMatchObject({
    widthScale: 0.5,
    heightScale: 0.5,
    pageMargin: 24,
    selectionModalMarginTop: 160,
    NAVBAR_HEIGHT: 64,
    MODAL_PADDING_TOP: 62,
    GENERAL_STATUS_BAR_HEIGHT: 20,
  });
  expect(measureLayout({ ...iphone, width: 375, height: 812, pixelRatio: 3 })).toMatchObject({
    IsIphoneX: true,
    IsIphonePlus: true,
    NAVBAR_HEIGHT: 88,
    GENERAL_STATUS_BAR_HEIGHT: 44,
  });
});

test('every language shows the Chinese texts', () => {
  for (const locale of ['zh', 'en', 'zh-CN', 'fr']) {
    expect(I18n.t('tabBar.News', locale)).toBe('范特西');
  }
  expect(I18n.t('tabBar').Lobby).toBe('竞赛大厅');
});
