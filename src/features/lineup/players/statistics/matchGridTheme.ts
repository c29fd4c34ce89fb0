/*
 * Turns a flat set of colours and sizes into the style sheet for a match's statistics and its game
 * buttons. The factory merges the overrides into the defaults, then uses small helpers to produce
 * a style for each combination of activity and outcome. Components look these styles up by
 * composed names, so the key pattern is a contract between this sheet and its users. The default
 * sheet is built once on load, and a caller's sheet is laid over it.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

/** The colours and sizes of a match's statistics and of the buttons for its games. */
const defaults = {
  paddingLeft: 0,
  paddingRight: 0,
  paddingTop: 0,
  paddingBottom: 0,
  backgroundColor: '#FCFCFD',
  buttonInactiveColor: '#EEF0F4',
  buttonActiveColor: '#FCFCFD',
  buttonTextGameNumberInactiveOngoingColor: colors.greys.inactive,
  buttonTextGameNumberInactiveWinnerColor: colors.greys.inactive,
  buttonTextGameNumberInactiveLoserColor: colors.greys.inactive,
  buttonTextFantasyPointsInactiveOngoingColor: colors.greys.inactive,
  buttonTextFantasyPointsInactiveWinnerColor: colors.greys.inactive,
  buttonTextFantasyPointsInactiveLoserColor: colors.greys.inactive,
  buttonTextGameNumberActiveOngoingColor: colors.greys.label,
  buttonTextGameNumberActiveWinnerColor: colors.greys.label,
  buttonTextGameNumberActiveLoserColor: colors.greys.label,
  buttonTextFantasyPointsActiveOngoingColor: colors.greys.figure,
  buttonTextFantasyPointsActiveWinnerColor: colors.greys.figure,
  buttonTextFantasyPointsActiveLoserColor: colors.greys.figure,
  buttonTextNotPlayedColor: colors.greys.inactive,
  buttonBorderColor: colors.light.line,
  buttonPaddingTop: onPhone(1, 3),
  buttonGameNumberFontSize: onPhone(10, 12),
  buttonFantasyPointsFontSize: onPhone(12, 14),
  winLossIndicatorThickness: 1.8,
  winIndicatorColor: colors.hues.win,
  lossIndicatorColor: colors.greys.inactive,
};

type MatchGridTheme = typeof defaults;

type Activity = 'Active' | 'Inactive';
type Outcome = 'Ongoing' | 'Winner' | 'Loser' | 'NotPlayed';
/**
 * Two activities times four outcomes give eight states, from 'ActiveOngoing' to
 * 'InactiveNotPlayed'.
 */
export type ButtonState = `${Activity}${Outcome}`;

type Frame = 'container' | 'buttons' | 'button' | 'placeholder' | 'bar';
/**
 * Five frame styles and eight button states are view styles; the game number and the points add a
 * text style for each state, sixteen more. A new outcome therefore needs three new styles for each
 * activity.
 */
export type MatchGridSheet = { [name in Frame | `button${ButtonState}`]: ViewStyle } & {
  [name in `gameNumber${ButtonState}` | `points${ButtonState}`]: TextStyle;
};

/** Creates the `styleCustom` sheet for `PlayerMatchStatisticGrid`. */
export function createStylePlayerMatchStatisticGrid(
  overrides: Partial<MatchGridTheme> = {},
): MatchGridSheet {
  const theme = { ...defaults, ...overrides };
  const { buttonActiveColor, buttonInactiveColor, buttonBorderColor } = theme;
  const thickness = theme.winLossIndicatorThickness;
  // Shared by buttons and placeholders so that both have the same height and an equal share of the
  // row.
  const cell: ViewStyle = { flex: 1, height: onPhone(36, 40) };

  // Sets colours only; the border widths come from the `button` style, which has to be applied
  // along with it. `mark` colours the bottom edge that indicates a win or a loss. An active
  // button's top border has the same colour as its default fill, so no line separates it from the
  // statistics above.
  const button = (activity: Activity, mark: string): ViewStyle => ({
    backgroundColor: theme[`button${activity}Color`],
    borderTopColor: activity === 'Active' ? buttonActiveColor : buttonBorderColor,
    borderBottomColor: mark,
  });
  // The names are assembled on both sides: 'Active' and 'Winner' produce `gameNumberActiveWinner`,
  // coloured by `buttonTextGameNumberActiveWinnerColor`. Renaming a theme key breaks this pattern.
  // 'NotPlayed' is excluded because the theme has a single colour for it, not one for each
  // activity.
  const played = (activity: Activity, outcome: Exclude<Outcome, 'NotPlayed'>) => ({
    [`gameNumber${activity}${outcome}`]: {
      fontSize: theme.buttonGameNumberFontSize,
      color: theme[`buttonTextGameNumber${activity}${outcome}Color`],
    },
    [`points${activity}${outcome}`]: {
      ...fonts.numberBold,
      fontSize: theme.buttonFantasyPointsFontSize,
      color: theme[`buttonTextFantasyPoints${activity}${outcome}Color`],
    },
  });
  // Serves the points line as well, which shows words instead of a number for a game not played;
  // hence the smaller game number size and no number font.
  const notPlayed = {
    fontSize: theme.buttonGameNumberFontSize,
    color: theme.buttonTextNotPlayedColor,
  };

  // The cast is needed because the keys computed in `played` are plain strings to the type
  // checker. It also means that a missing style isn't reported, so each state must be added here
  // by hand. An ongoing game's mark matches its button's fill, which leaves the bottom edge
  // invisible.
  return StyleSheet.create({
    container: {
      paddingLeft: theme.paddingLeft,
      paddingRight: theme.paddingRight,
      paddingTop: theme.paddingTop,
      paddingBottom: theme.paddingBottom,
      backgroundColor: theme.backgroundColor,
    },
    buttons: { flexDirection: 'row', backgroundColor: buttonInactiveColor },
    bar: { backgroundColor: theme.backgroundColor },
    button: {
      ...cell,
      alignItems: 'center',
      paddingTop: theme.buttonPaddingTop,
      borderTopWidth: 1,
      borderRightWidth: 1,
      borderRightColor: buttonBorderColor,
      borderBottomWidth: thickness,
    },
    placeholder: { ...cell, borderTopWidth: 1, borderTopColor: buttonBorderColor },
    buttonActiveOngoing: button('Active', buttonActiveColor),
    buttonActiveWinner: button('Active', theme.winIndicatorColor),
    buttonActiveLoser: button('Active', theme.lossIndicatorColor),
    buttonActiveNotPlayed: button('Active', buttonActiveColor),
    buttonInactiveOngoing: button('Inactive', buttonInactiveColor),
    buttonInactiveWinner: button('Inactive', theme.winIndicatorColor),
    buttonInactiveLoser: button('Inactive', theme.lossIndicatorColor),
    buttonInactiveNotPlayed: button('Inactive', buttonBorderColor),
    ...played('Active', 'Ongoing'),
    ...played('Active', 'Winner'),
    ...played('Active', 'Loser'),
    ...played('Inactive', 'Ongoing'),
    ...played('Inactive', 'Winner'),
    ...played('Inactive', 'Loser'),
    gameNumberActiveNotPlayed: notPlayed,
    gameNumberInactiveNotPlayed: notPlayed,
    pointsActiveNotPlayed: { ...notPlayed, marginTop: 2 },
    pointsInactiveNotPlayed: { ...notPlayed, marginTop: 2 },
  }) as MatchGridSheet;
}

/**
 * Other modules place this first in their style arrays, so a partial custom sheet needs to hold
 * only what differs.
 */
export const defaultMatchGridSheet = createStylePlayerMatchStatisticGrid();
