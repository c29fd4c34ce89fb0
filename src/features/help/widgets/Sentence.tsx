import { createContext, useContext } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors, fonts, text } from '@/ui/kit/theme';
import type { RichText } from '../content/blocks';
import { helpColors } from '../helpTheme';

export const SmallPrintContext = createContext(false);

type Props = { value: RichText; style?: StyleProp<TextStyle> };

export function Sentence({ value, style }: Props) {
  const isSmallPrint = useContext(SmallPrintContext);
  const spans = [value].flat().map((span, index) => {
    const key = `span-${index}`;
    if (typeof span === 'string') return span;
    if ('picture' in span) {
      return <Image key={key} source={span.picture} resizeMode="contain" style={styles.picture} />;
    }
    return (
      <Text key={key} style={styles[span.style]}>
        {span.text}
      </Text>
    );
  });
  return <Text style={[styles.sentence, isSmallPrint && styles.small, style]}>{spans}</Text>;
}

const styles = StyleSheet.create({
  sentence: { ...text.body, color: colors.light.text },
  small: { fontSize: 12 },
  bold: fonts.semibold,
  emphasis: { ...fonts.semibold, color: colors.prize },
  term: { ...fonts.semibold, color: helpColors.goldText },
  hint: { color: helpColors.goldText },
  picture: { width: 13, height: 15 },
});
