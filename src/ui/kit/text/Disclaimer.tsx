import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { DisclaimerString } from '@/foundation/constants';
import { colors } from '../theme';

type Props = { content?: string; style?: StyleProp<TextStyle> };

/** The small print at the foot of a page. */
export function Disclaimer({ content, style }: Props) {
  return <Text style={[styles.text, style]}>{content || DisclaimerString}</Text>;
}

const styles = StyleSheet.create({
  text: {
    fontSize: 11,
    color: colors.greys.footnote,
    textAlign: 'center',
    paddingHorizontal: 20,
    marginTop: 20,
    marginBottom: 75,
  },
});
