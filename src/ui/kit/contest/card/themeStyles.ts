/*
 * Defines the light and dark colour sets of a contest card and looks them up by theme name.
 * `enhanceThemStyle` spreads the result and lays the promotion tag's overrides on top.
 */
import type { TextStyle } from 'react-native';
import { colors } from '../../theme';

/** The colours of a contest card that depend on its background. */
export type ContestItemThemeStyle = {
  cardDefaultBackgroundColor: string;
  tagBackgroundColor: string;
  fontColor: string;
  iconColor: string;
  /** The style of the start time. */
  timerFontStyle: TextStyle;
  /** The line between the main area and the strip below it. */
  mainBottomColor: string;
  labelColor: string;
  activeFontColor: string;
  prizeLabelColor: string;
  ticketTintColor: string;
};

/**
 * Typed with arbitrary string keys and possibly undefined values, because the theme name comes
 * from a promotion tag and need not match a palette.
 */
const palettes: Readonly<Record<string, ContestItemThemeStyle | undefined>> = {
  light: {
    cardDefaultBackgroundColor: colors.light.card,
    tagBackgroundColor: colors.grounds.tag,
    fontColor: colors.light.text,
    iconColor: colors.light.text,
    timerFontStyle: { color: colors.greys.silver },
    mainBottomColor: colors.grounds.cardFooter,
    labelColor: colors.dark.quiet,
    activeFontColor: colors.light.text,
    prizeLabelColor: colors.greys.caption,
    ticketTintColor: colors.ticket,
  },
  dark: {
    cardDefaultBackgroundColor: colors.dark.card,
    tagBackgroundColor: colors.light.card,
    fontColor: colors.dark.text,
    iconColor: colors.white,
    timerFontStyle: { color: colors.dark.text },
    mainBottomColor: '#3B90DC',
    labelColor: colors.dark.text,
    activeFontColor: colors.dark.text,
    prizeLabelColor: colors.dark.text,
    ticketTintColor: colors.white,
  },
};

/**
 * The default covers an omitted or undefined theme; an unknown name returns undefined, which adds
 * nothing when spread. `Object.hasOwn` keeps a name such as `constructor` from finding a member
 * inherited from `Object.prototype`.
 */
export const getThemeStyle = (theme = 'light'): ContestItemThemeStyle | undefined =>
  Object.hasOwn(palettes, theme) ? palettes[theme] : undefined;
