import type { TextStyle } from 'react-native';

/** The colours of a contest card that depend on what it stands on. */
export type ContestItemThemeStyle = {
  cardDefaultBackgroundColor: string;
  tagBackgroundColor: string;
  fontColor: string;
  iconColor: string;
  /** Of the start time. */
  timerFontStyle: TextStyle;
  /** The line between the main area and the strip below it. */
  mainBottomColor: string;
  labelColor: string;
  activeFontColor: string;
  prizeLabelColor: string;
  ticketTintColor: string;
};

const palettes: Readonly<Record<string, ContestItemThemeStyle | undefined>> = {
  light: {
    cardDefaultBackgroundColor: '#ffffff',
    tagBackgroundColor: '#f8f9ff',
    fontColor: '#1f2230',
    iconColor: '#1f2230',
    timerFontStyle: { color: '#d4d5dd' },
    mainBottomColor: '#f6f8fe',
    labelColor: '#a3a6b9',
    activeFontColor: '#1f2230',
    prizeLabelColor: '#6f738c',
    ticketTintColor: '#35cefc',
  },
  dark: {
    cardDefaultBackgroundColor: '#1f2230',
    tagBackgroundColor: '#ffffff',
    fontColor: '#ffffff',
    iconColor: '#ffffff',
    timerFontStyle: { color: '#ffffff' },
    mainBottomColor: '#3B90DC',
    labelColor: '#ffffff',
    activeFontColor: '#ffffff',
    prizeLabelColor: '#ffffff',
    ticketTintColor: '#ffffff',
  },
};

export const getThemeStyle = (theme = 'light'): ContestItemThemeStyle | undefined =>
  Object.hasOwn(palettes, theme) ? palettes[theme] : undefined;
