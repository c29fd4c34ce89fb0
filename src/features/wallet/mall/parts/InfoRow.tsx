import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/ui/kit/theme';
import { mallColors, viewModelStyles } from '../look';
import { Bullet } from './Bullet';

type Props = { label: string; value?: ReactNode; children?: ReactNode };

/** A labelled row of an order's details. Pass text as `value`, anything else as children. */
export function InfoRow({ label, value, children }: Props) {
  return (
    <View style={styles.row}>
      <Bullet color={mallColors.bullet} />
      <Text style={styles.label}>{label}</Text>
      <View style={styles.value}>{children ?? <Text style={infoValueStyle}>{value}</Text>}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 6, paddingLeft: 20, paddingRight: 10 },
  label: { ...viewModelStyles.text, width: 110, letterSpacing: 1, fontWeight: 'bold' },
  value: { flex: 1, alignItems: 'stretch' },
  text: { ...viewModelStyles.text, letterSpacing: 1, fontWeight: 'bold', color: colors.light.text },
});

export const infoValueStyle = styles.text;
