import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import type { RuleRow } from '../content/blocks';
import { helpColors } from '../helpTheme';

const LOSS = '#ff0000';

const colorOf = (value: RuleRow['value']) =>
  typeof value === 'string' || (value ?? 0) > 0 ? colors.prize : LOSS;

type Props = {
  rows: RuleRow[];
  /** The name of another sum that the rows are added to. */
  base?: string;
  result: string;
};

/** The items of a score, laid out as a written addition. */
export const ScoringSum = ({ rows, base, result }: Props) => (
  <View style={styles.sum}>
    <View style={styles.terms}>
      {base ? <Text style={[styles.text, styles.base]}>{base}</Text> : null}
      {rows.map(({ key, value, desc }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a configured table may repeat a label
        <View key={index}>
          <View style={styles.row}>
            <Text style={[styles.text, styles.term]}>
              {`${key} x `}
              <Text style={[fonts.semibold, { color: colorOf(value) }]}>{value}</Text>
            </Text>
            <Icon name="check" size={14} color={colorOf(value)} />
          </View>
          {desc ? <Text style={styles.desc}>{desc}</Text> : null}
        </View>
      ))}
      {rows.length > 0 ? <Text style={styles.sign}>+</Text> : null}
    </View>
    <View style={styles.result}>
      <Text style={styles.sign}>=</Text>
      <Text style={[styles.text, fonts.semibold]}>{result}</Text>
    </View>
  </View>
);

const SIGN_COLUMN = 64;

const styles = StyleSheet.create({
  sum: { marginHorizontal: space.m },
  terms: {
    gap: 6,
    paddingLeft: SIGN_COLUMN,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.light.line,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: space.xl },
  text: { ...text.body, color: colors.light.text },
  term: { flex: 1 },
  base: { alignSelf: 'flex-start', padding: 6, borderWidth: 1, borderColor: colors.light.text },
  desc: { ...text.small, color: helpColors.note },
  result: { minHeight: 44, justifyContent: 'center', paddingLeft: SIGN_COLUMN },
  sign: {
    ...fonts.semibold,
    position: 'absolute',
    left: 0,
    bottom: 2,
    width: SIGN_COLUMN - space.l,
    color: colors.prize,
    fontSize: 40,
    lineHeight: 44,
    textAlign: 'right',
  },
});
