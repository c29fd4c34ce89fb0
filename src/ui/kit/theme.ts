import { Platform, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/** The app's colours, spacing and fonts. Widgets and screens use these names, not the values. */

/** A background colour and the colours used on it. */
type Palette = {
  ground: string;
  card: string;
  line: string;
  text: string;
  /** Secondary text: hints, dates, units. */
  quiet: string;
};

const dark: Palette = {
  ground: '#191C27',
  card: '#1F2230',
  line: '#31354C',
  text: '#FFFFFF',
  quiet: '#A3A6B9',
};

const light: Palette = {
  ground: '#F6F7FD',
  card: '#FFFFFF',
  line: '#DEE2EB',
  text: '#1F2230',
  quiet: '#6A6E86',
};

export const colors = {
  dark,
  light,
  /** Mint: live states, spinners and highlights on dark backgrounds. */
  accent: '#00ECBC',
  /** Blue: the main action, links and selected items. */
  action: '#2A6EFF',
  onAction: '#FFFFFF',
  /** A disabled button, and an unchecked mark. */
  disabled: '#8D9CBB',
  unchecked: '#C7D1E7',
  /** Gold coins, trophies and everything won. */
  prize: '#FFC200',
  ticket: '#35CEFC',
  good: '#00BA6B',
  warning: '#FF8E00',
  bad: '#F34242',
  /** Dims a screen or a picture behind a dialog or a label. */
  veil: 'rgba(0,0,0,0.6)',
  toast: 'rgba(0,0,0,0.7)',
  /** Dims the screen behind a full-screen dialog. */
  backdrop: 'rgba(0,0,0,0.85)',
  /** For icons, and for anything shown on a picture rather than on a palette's background. */
  white: '#FFFFFF',
  black: '#000000',
  /** Backgrounds besides the two palettes. */
  grounds: {
    night: '#090A0E',
    tabStrip: '#1A1C29',
    tabIcon: '#161823',
    inset: '#1D1F2E',
    darkCard: '#222536',
    header: '#26293A',
    panel: '#2D3144',
    settings: '#F3F3F6',
    rules: '#F9FAFC',
    statistics: '#F9FCFD',
    cardList: '#EFF0F6',
    cardFooter: '#F6F8FE',
    field: '#F2F5FC',
    tag: '#F8F9FF',
    prizes: '#FFEFA3',
  },
  /** Borders and separators on light backgrounds. */
  lines: {
    faint: '#F4F4F4',
    form: '#EFEFEF',
    table: '#E5E5E5',
    radio: '#E8E9F1',
    card: '#C2C2CB',
  },
  /** Text and icon greys, from dark to light. */
  greys: {
    ink: '#333333',
    figure: '#4B516A',
    body: '#545C63',
    slate: '#5E6378',
    caption: '#6F738C',
    hint: '#848C9E',
    label: '#8991A2',
    inactive: '#9DA2B7',
    onDark: '#A8ACC1',
    tag: '#ACAFC0',
    team: '#AFB3B9',
    footnote: '#BDC0C3',
    disabled: '#CECFDA',
    silver: '#D4D5DD',
  },
  /** Highlights that several widgets share. */
  hues: {
    azure: '#3585FC',
    radio: '#3681F2',
    shareLabel: '#2080F5',
    indigo: '#4C5BFF',
    violet: '#4749FF',
    ice: '#BEF0FF',
    teal: '#02DEB2',
    gold: '#FFC82C',
    coin: '#FCC000',
    injury: '#FFC306',
    bronze: '#D0A56B',
    orange: '#FF7328',
    peach: '#FF9861',
    win: '#FC6135',
    points: '#FF403B',
    urgent: '#FD4242',
    scarlet: '#FF1F1F',
    crimson: '#EE2445',
  },
  sports: {
    basketball: '#014F97',
    soccer: '#00B065',
    pitch: '#019757',
    esports: '#212BB5',
  },
  brands: {
    wechat: '#57AE15',
    qq: '#1DBDE7',
    weibo: '#F8432C',
  },
};

/** Margins, paddings and gaps. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 } as const;

export const radius = { s: 3, m: 6, l: 10, round: 999 } as const;

/** The minimum width and height of a touch target. */
export const TOUCH_TARGET = 44;

/** The `hitSlop` that enlarges a small control to `TOUCH_TARGET`. */
export function touchSlop(width: number, height = width) {
  const horizontal = Math.max(0, (TOUCH_TARGET - width) / 2);
  const vertical = Math.max(0, (TOUCH_TARGET - height) / 2);
  return { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
}

/** A `fontFamily`: a quoted name with fallbacks in browsers, the bare name on phones. */
const face = (name: string, ...substitutes: string[]) =>
  Platform.OS === 'web' ? [`"${name}"`, ...substitutes].join(', ') : name;

/** Only iOS has these Chinese fonts. Elsewhere the system font is used, with the same weight. */
const chinese = (name: string, fontWeight: TextStyle['fontWeight']): TextStyle =>
  Platform.OS === 'ios' ? { fontFamily: name } : { fontFamily: systemFace, fontWeight };
const systemFace = Platform.OS === 'web' ? 'System' : undefined;

/** Font styles, to be spread before a size and a colour. */
export const fonts = StyleSheet.create({
  thin: chinese('PingFangSC-Thin', '200'),
  regular: chinese('PingFangSC-Regular', '400'),
  medium: chinese('PingFangSC-Medium', '500'),
  semibold: chinese('PingFangSC-Semibold', '600'),
  /** For amounts, counts and countdowns. Don't add a bold weight: use `numberBold`. */
  number: { fontFamily: face('HelveticaNeue LT 57 Cn', '"Arial Narrow"', 'sans-serif') },
  numberBold: {
    fontFamily: face('HelveticaNeueLT-BoldCond', '"Arial Narrow"', 'sans-serif'),
    fontWeight: 'normal',
  },
});

/** Text styles by role. Colours come from the background's palette. */
export const text = StyleSheet.create({
  title: { ...fonts.semibold, fontSize: 18, lineHeight: 26 },
  heading: { ...fonts.medium, fontSize: 16, lineHeight: 24 },
  body: { ...fonts.regular, fontSize: 14, lineHeight: 20 },
  small: { ...fonts.regular, fontSize: 12, lineHeight: 17 },
  number: { ...fonts.number, fontSize: 16 },
  numberLarge: { ...fonts.numberBold, fontSize: 24 },
});

/** Removes the browser's focus outline from text fields, where the caret shows the focus. */
export const fieldFocus = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** For collapsed or off-screen content: in a browser it also removes it from the tab order. */
export const hidden = (Platform.OS === 'web' ? { visibility: 'hidden' } : {}) as ViewStyle;
