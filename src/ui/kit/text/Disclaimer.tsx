import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { DisclaimerString } from '@/foundation/constants';

type Props = { content?: string; style?: StyleProp<TextStyle> };

/** The small print at the foot of a page. */
export function Disclaimer({ content, style }: Props) {
  return <Text style={[styles.text, style]}>{content || DisclaimerString}</Text>;
}

const styles = StyleSheet.create({
  text: {
    fontSize: 11,
    color: '#bdc0c3',
    textAlign: 'center',
    paddingHorizontal: 20,
    marginTop: 20,
    marginBottom: 75,
  },
});
