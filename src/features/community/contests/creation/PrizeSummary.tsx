/*
 * Shows the size of the prize pool and how it is shared out. Both parts are computed from the same
 * `stakes` on each render, so they can't disagree.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, radius, space, text } from '@/ui/kit/theme';
import { calculatePrizes, describeShares, type Stakes } from './prizes';

/**
 * Each line of text is also its React key, so `describeShares` must not return the same line
 * twice; the top-three lines differ by their rank.
 */
export const PrizeSummary = ({ stakes, icon }: { stakes: Stakes; icon?: ReactNode }) => (
  <View style={styles.box}>
    <View style={styles.total}>
      <Text style={styles.label}>
        总奖池 <Text style={text.numberLarge}>{calculatePrizes(stakes).pool}</Text>
      </Text>
      {icon}
    </View>
    {describeShares(stakes).map(line => (
      <Text key={line} style={styles.share}>
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: space.xs,
    marginTop: space.m,
    padding: space.m,
    borderRadius: radius.l,
    backgroundColor: colors.light.ground,
  },
  total: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  label: { ...text.heading, lineHeight: 28, color: colors.light.text },
  share: { ...text.small, color: colors.light.quiet },
});
