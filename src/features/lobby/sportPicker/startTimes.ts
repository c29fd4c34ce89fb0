import { StyleSheet } from 'react-native';
import type { SportsGroupingSummaryDto } from '@/foundation/records';
import type { RadioButtonItem } from '@/ui/kit/forms/RadioButtonGroup';
import { colors, radius, TOUCH_TARGET, text } from '@/ui/kit/theme';
import type { SportButton } from './sections';

type Slates = SportsGroupingSummaryDto['gamesGroupings'];

/** The start time of a league's next slate, or undefined if it has none. */
export function getEarliestStartTime(slates: Slates, sportsId?: number) {
  const league = slates?.[sportsId ?? -1];
  return league?.gamesGroupingCount ? league.earliestStartTime : undefined;
}

/**
 * Styles league buttons for a dark screen, adds their start time, and disables those without one.
 */
export const withStartTimes =
  (slates: Slates) =>
  (button: SportButton): RadioButtonItem<number> => {
    const earliestStartTime = getEarliestStartTime(slates, button.value);
    return { ...button, ...buttonStyles, earliestStartTime, disabled: !earliestStartTime };
  };

const buttonStyles = StyleSheet.create({
  buttonStyle: {
    width: '88%',
    height: TOUCH_TARGET,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.dark.text,
    backgroundColor: 'transparent',
  },
  inactiveBtnStyle: { borderColor: colors.dark.text },
  activeBtnStyle: { borderColor: colors.accent, backgroundColor: 'rgba(0,236,188,0.12)' },
  disabledBtnStyle: { borderColor: colors.dark.line, backgroundColor: 'transparent' },
  textStyle: { ...text.body, letterSpacing: 0, color: colors.accent },
  inactiveTextStyle: { color: colors.dark.text },
  disabledTextStyle: { color: colors.light.quiet },
});
