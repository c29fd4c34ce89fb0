import { IsAndroid, IsSmallPhone } from '@/foundation/constants';
import { colors } from '@/ui/kit/theme';
import { guessColors } from '../look';

const dark = {
  buttonBorderColor: '#30344D',
  activeButtonBorderColor: colors.action,
  buttonTextColor: guessColors.caption,
  activeButtonTextColor: colors.dark.text,
  oddsTextColor: guessColors.caption,
  activeOddsTextColor: colors.action,
};

const light = {
  buttonBorderColor: colors.unchecked,
  activeButtonBorderColor: colors.action,
  buttonTextColor: guessColors.caption,
  activeButtonTextColor: guessColors.caption,
  oddsTextColor: guessColors.odds,
  activeOddsTextColor: guessColors.odds,
};

export const getOddsCardSelectionThemeStyle = (useDarkTheme?: boolean) =>
  useDarkTheme ? dark : light;

/** Text is taller relative to the button on these phones, so the buttons need more height. */
export const HAS_TALL_ANSWERS = IsAndroid || IsSmallPhone;
