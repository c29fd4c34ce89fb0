import { Fragment } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { HomeIcons } from '@/ui/icons/home';
import { colors, fonts } from '@/ui/kit/theme';

/** Renders a text with small coloured dots between its characters. */
export const SeparatedText = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <View aria-label={text} style={styles.row}>
    {[...text].map((character, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the text doesn't change
      <Fragment key={index}>
        {index ? <View style={styles.dot}>{HomeIcons.seperatorDot()}</View> : null}
        <Text style={[styles.text, style]}>{character}</Text>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { marginHorizontal: 4 },
  text: { ...fonts.semibold, fontSize: 15, color: colors.dark.text },
});
