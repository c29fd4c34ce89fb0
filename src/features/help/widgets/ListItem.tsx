import { StyleSheet, Text, View } from 'react-native';
import { colors, radius, text } from '@/ui/kit/theme';
import type { Marker, RichText } from '../content/blocks';
import { helpColors, helpStyles } from '../helpTheme';
import { Sentence } from './Sentence';

export const ITEM_INDENT = 25;

function renderMarker(marker: Marker) {
  if (marker === 'none') return null;
  if (marker === 'bullet') return <View style={helpStyles.dot} />;
  if (marker === 'dot') return <View style={styles.dot} />;
  if ('label' in marker) return <Text style={styles.label}>{marker.label}</Text>;
  return <Text style={styles.number}>{marker.number}</Text>;
}

/** A sentence with a bullet, number or label before it. */
export const ListItem = ({ marker, value }: { marker: Marker; value: RichText }) => (
  <View style={styles.item}>
    <View style={[styles.marker, marker === 'bullet' && styles.narrow]}>
      {renderMarker(marker)}
    </View>
    <Sentence value={value} style={styles.sentence} />
  </View>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  marker: { minWidth: ITEM_INDENT, height: text.body.lineHeight, justifyContent: 'center' },
  narrow: { minWidth: 14 },
  sentence: { flex: 1 },
  dot: { width: 3, height: 3, marginLeft: 8, borderRadius: 2, backgroundColor: colors.light.text },
  label: { ...text.small, marginRight: 10, color: helpColors.goldText },
  number: {
    ...text.small,
    width: 18,
    height: 18,
    lineHeight: 16,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.light.text,
    color: colors.light.text,
    textAlign: 'center',
  },
});
