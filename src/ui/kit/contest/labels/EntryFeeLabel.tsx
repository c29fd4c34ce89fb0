/*
 * Shows a contest's fee in one of two forms: the word "FREE", or a currency icon followed by the
 * amount. The fee alone decides the form, and the theme and scale apply to both.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, fonts } from '../../theme';
import { getEntryFeeIcon } from '../tables/currencyMarks';
import { darkThemeTextColor, iconSide, labels, scaled } from './labels';

type Props = {
  entryFee?: number;
  /** An `EntryFeeType`. */
  entryFeeType?: number;
  showEntryFeeName?: boolean;
  /** Whether "FREE" is followed by "免费". */
  full?: boolean;
  /**
   * Follows the amount and the optional currency name; a free contest doesn't show it.
   */
  appendText?: string;
  useDarkTheme?: boolean;
  /** The tint of the currency icon in the dark theme. */
  disabledColor?: string;
  scale?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Affects the amount only, and comes last there, so its colour wins over the dark theme's.
   */
  textStyle?: StyleProp<TextStyle>;
};

/** The entry fee with its currency icon, or "FREE". */
export function EntryFeeLabel({ entryFee, full = true, useDarkTheme, scale, ...props }: Props) {
  const onDark = useDarkTheme && styles.onDark;
  // `Number` turns null into 0 as well, so null reads as free. Undefined becomes NaN and falls
  // through to the icon, with no amount beside it.
  if (Number(entryFee) === 0) {
    return (
      <View style={[labels.row, props.style]}>
        <Text style={[labels.text, scaled(scale), styles.free]}>FREE</Text>
        {full ? (
          <Text style={[labels.text, scaled(scale), styles.freeWord, onDark]}>免费</Text>
        ) : null}
      </View>
    );
  }
  const side = iconSide(scale);
  // The same side is passed twice for a square icon. Outside the dark theme the tint is withheld,
  // so `disabledColor` has no effect there.
  const { entryFeeIcon, entryFeeName } = getEntryFeeIcon(
    props.entryFeeType,
    side,
    side,
    useDarkTheme ? props.disabledColor : undefined,
    useDarkTheme ? colors.grounds.darkCard : colors.white,
  );
  return (
    <View style={[labels.row, props.style]}>
      <View style={styles.icon}>{entryFeeIcon}</View>
      <Text style={[labels.text, styles.amount, scaled(scale), onDark, props.textStyle]}>
        {entryFee}
        {props.showEntryFeeName ? entryFeeName : null}
        {props.appendText}
      </Text>
    </View>
  );
}

/**
 * "FREE" keeps its coin colour in the dark theme; `onDark` recolours the word after it and the
 * amount.
 */
const styles = StyleSheet.create({
  icon: { marginRight: 3 },
  free: { ...fonts.numberBold, color: colors.hues.coin, marginLeft: 3 },
  freeWord: { ...fonts.semibold, marginLeft: 5 },
  amount: fonts.semibold,
  onDark: { color: darkThemeTextColor },
});
