import { StyleSheet, Text, View } from 'react-native';
import { colors, space, text } from '@/ui/kit/theme';

/** Stands in for a screen that has not been built. */
export function ComingSoon({ title }: { title?: string }) {
  return (
    <View style={styles.page}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <Text style={styles.line}>敬请期待</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    padding: space.xl,
    backgroundColor: colors.dark.ground,
  },
  title: { ...text.title, color: colors.dark.text, textAlign: 'center' },
  line: { ...text.body, color: colors.dark.quiet },
});
