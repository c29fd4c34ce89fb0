import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { colors, space, text } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import type { TableRow } from './scoringTables';

type SectionProps = {
  heading: string;
  lines?: readonly string[];
  isNumbered?: boolean;
  children?: ReactNode;
};

/** A section of the rules: a heading, its lines and any further content. */
export const Section = ({ heading, lines = [], isNumbered, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <View style={styles.bullet} />
      <Text role="heading" style={styles.headingText}>
        {heading}
      </Text>
    </View>
    {lines.map((line, index) => (
      <Text key={line} style={styles.line}>
        {isNumbered ? `(${index + 1}) ` : ''}
        {line}
      </Text>
    ))}
    {children}
  </View>
);

type TextProps = { text: string };

export const Note = (props: TextProps) => (
  <Text style={[styles.line, styles.note]}>{props.text}</Text>
);

/** The caption above a table. */
export const Label = (props: TextProps) => <Text style={styles.label}>{props.text}</Text>;

const TABLE_WIDTH = width - 60;

export const Table = ({ rows }: { rows: readonly TableRow[] }) => (
  <View style={styles.table}>
    {rows.map((cells, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the table is static
      <View key={place} style={styles.row}>
        {cells.map((cell, column) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            key={column}
            style={[styles.cell, { width: TABLE_WIDTH / cells.length - 1 }]}
          >
            <Text style={[styles.cellText, place % 2 === 1 && styles.points]}>{cell}</Text>
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { marginBottom: space.xl },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: space.s },
  bullet: {
    width: 7,
    height: 7,
    marginLeft: 2,
    marginRight: space.s + 2,
    backgroundColor: colors.accent,
    transform: [{ rotate: '45deg' }],
  },
  headingText: { ...text.heading, fontWeight: 'bold', color: colors.dark.text },
  line: { ...text.body, lineHeight: 22, color: colors.dark.quiet },
  note: { marginTop: space.s },
  label: { ...text.body, marginTop: space.s, color: colors.dark.text },
  table: { width: TABLE_WIDTH, marginTop: space.s },
  row: { flexDirection: 'row' },
  cell: {
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 1,
    marginBottom: 1,
    paddingHorizontal: 2,
    paddingVertical: space.xs,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.dark.quiet,
  },
  cellText: {
    ...text.small,
    fontSize: onPhone(11, 12),
    color: colors.dark.text,
    textAlign: 'center',
  },
  points: { color: colors.accent },
});
