import { StyleSheet, Text, View } from 'react-native';
import { colors, radius, space, text } from '@/ui/kit/theme';

type Props = { ground: 'dark' | 'light'; title: string; note?: string };

/** A section title, with an optional note in a pill beside it. */
export function Heading({ ground, title, note }: Props) {
  const { text: color, quiet } = colors[ground];
  return (
    <View style={styles.row}>
      <Text style={[text.heading, { color }]}>{title}</Text>
      {note ? (
        <View style={[styles.pill, { borderColor: quiet }]}>
          <Text style={[text.small, { color }]}>{note}</Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
  pill: { paddingHorizontal: space.s, borderWidth: 1, borderRadius: radius.round },
});
