import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ALL_LOADED_TEXT } from '@/foundation/constants';
import { colors } from '../theme';

type Props = {
  enabled?: boolean;
  iconElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The end-of-list footer. */
export function Footer({ enabled, iconElement, style, textStyle }: Props) {
  if (enabled !== true) return null;
  return (
    <View style={[styles.strip, style]}>
      {iconElement}
      <Text style={[styles.text, textStyle]}>{ALL_LOADED_TEXT}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    height: 50,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.dark.card,
  },
  text: { fontSize: 14, color: 'lightgray', paddingLeft: 5 },
});
