import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, space } from '@/ui/kit/theme';
import { mallColors, viewModelStyles } from '../look';
import { BULLET_WIDTH, Bullet } from '../parts/Bullet';
import { Copyable } from '../parts/Copyable';
import type { Block } from './descriptions';

/** A bulleted heading and its lines. Children are rendered after the lines, at the same indent. */
export function TextBlock({
  heading,
  lines,
  isNumbered,
  children,
}: Block & { children?: ReactNode }) {
  return (
    <View style={styles.block}>
      {heading ? (
        <View style={styles.row}>
          <Bullet color={mallColors.body} />
          <Text role="heading" style={[styles.line, viewModelStyles.text, viewModelStyles.bold]}>
            {heading}
          </Text>
        </View>
      ) : null}
      <View style={styles.lines}>
        {lines.map((line, index) => {
          const { text, address } = typeof line === 'string' ? { text: line } : line;
          return (
            <View key={text} style={styles.row}>
              {isNumbered ? <Text style={viewModelStyles.text}>{index + 1}、</Text> : null}
              <View style={styles.line}>
                <Text style={viewModelStyles.text}>{text}</Text>
                {address ? <Copyable text={address} textStyle={styles.address} /> : null}
              </View>
            </View>
          );
        })}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: space.l, gap: space.xs },
  row: { flexDirection: 'row' },
  lines: { marginLeft: BULLET_WIDTH, gap: space.xs },
  line: { flex: 1 },
  address: { fontSize: 12, lineHeight: 20, paddingVertical: space.xs, color: colors.action },
});
