import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { PredictionAnswerDto } from '@/foundation/records';
import { GuessGameIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { guessColors } from '../look';
import { textOf } from '../rules';
import { getOddsCardSelectionThemeStyle, HAS_TALL_ANSWERS } from './oddsTheme';

/** On answers that aren't highlighted, each `inactive…` style overrides its base style. */
export type OddsAnswerLook = {
  useDarkTheme?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  inactiveButtonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  oddsStyle?: StyleProp<TextStyle>;
  inactiveOddsStyle?: StyleProp<TextStyle>;
};

type Props = {
  answer: PredictionAnswerDto;
  look: OddsAnswerLook;
  width: number;
  oddsSize: number;
  isActive: boolean;
  /** Renders without a border, as a segment of one bar. Used once the game has started. */
  isSegment?: boolean;
  badge?: string;
  canRaise?: boolean;
  result?: 'right' | 'wrong';
  /** When omitted, the answer is disabled. */
  onPress?: () => void;
};

/** One answer of an odds guess game with its odds. */
export function OddsAnswer({ answer, look, width, isActive, badge, result, ...props }: Props) {
  const theme = getOddsCardSelectionThemeStyle(look.useDarkTheme);
  const borderColor = isActive ? theme.activeButtonBorderColor : theme.buttonBorderColor;
  const labelColor = isActive ? theme.activeButtonTextColor : theme.buttonTextColor;
  const oddsColor = isActive ? theme.activeOddsTextColor : theme.oddsTextColor;
  const inactive: OddsAnswerLook = isActive ? {} : look;
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      disabled={!props.onPress}
      style={[
        styles.button,
        { width, borderColor },
        props.isSegment && styles.segment,
        look.buttonStyle,
        inactive.inactiveButtonStyle,
      ]}
      onPress={props.onPress}
    >
      <Text
        numberOfLines={1}
        style={[styles.label, { color: labelColor }, look.textStyle, inactive.inactiveTextStyle]}
      >
        {textOf(answer)}
      </Text>
      <Text
        numberOfLines={1}
        allowFontScaling={false}
        style={[
          styles.odds,
          { color: oddsColor, fontSize: props.oddsSize },
          look.oddsStyle,
          inactive.inactiveOddsStyle,
        ]}
      >
        {answer.odds}
      </Text>
      {badge ? (
        <View style={styles.badge}>
          <Text numberOfLines={1} style={styles.badgeText}>
            {badge}
          </Text>
        </View>
      ) : null}
      {props.canRaise ? (
        <Icon name="plus" size={10} color={colors.action} style={styles.raise} />
      ) : null}
      {result ? (
        <View role="img" aria-label={result === 'right' ? '猜对' : '猜错'} style={styles.result}>
          {result === 'right'
            ? GuessGameIcons.getAnswerUncheck(10, false, guessColors.odds, colors.onAction)
            : GuessGameIcons.getAnswerIncorrect(10, colors.onAction)}
        </View>
      ) : null}
    </Touchable>
  );
}

const CORNER = 7;

const styles = StyleSheet.create({
  button: {
    height: ws(HAS_TALL_ANSWERS ? 132 : 125),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: CORNER,
  },
  segment: { borderWidth: 0, borderRadius: 0 },
  label: { ...fonts.regular, maxWidth: '96%', fontSize: 11, lineHeight: 15 },
  odds: { ...fonts.numberBold, lineHeight: onPhone(21, 24) },
  badge: {
    position: 'absolute',
    top: -1,
    right: -1,
    paddingHorizontal: 3,
    borderTopRightRadius: CORNER,
    borderBottomLeftRadius: CORNER,
    backgroundColor: colors.action,
  },
  badgeText: { ...fonts.regular, fontSize: 9, lineHeight: 13, color: colors.onAction },
  raise: { position: 'absolute', right: 4, bottom: 3 },
  // The mark sits on the top edge, since in a narrow button it would cover the label.
  result: { position: 'absolute', top: -5, right: 2 },
});
