/*
 * Shows a pill with the entry fee or, once the user has entered, a grey one saying so. It only
 * displays this state: the press belongs to the card around it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { getPKIcon } from '@/ui/icons/rooms';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';

type Props = { entryFee: number; joined: boolean };

/**
 * A fee of 5 reads "5点券" beside a ticket picture. After joining, the ticket is left out and the
 * closing icon turns dark to match the label.
 */
export const CustomContestEntryFeeLabel = ({ entryFee, joined }: Props) => (
  <View style={[styles.pill, joined && styles.joined]}>
    {joined ? null : <Image source={icons.ticket} resizeMode="contain" style={styles.ticket} />}
    <Text style={[styles.label, joined && styles.joinedLabel]}>
      {joined ? '已应战' : `${entryFee}点券`}
    </Text>
    {getPKIcon(14, joined ? colors.light.text : colors.onAction)}
  </View>
);

const styles = StyleSheet.create({
  pill: {
    height: 28,
    minWidth: 90,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingHorizontal: space.s,
    borderRadius: radius.round,
    backgroundColor: colors.action,
  },
  joined: { backgroundColor: colors.greys.disabled },
  ticket: { width: 12, height: 12, tintColor: colors.onAction },
  label: { ...text.small, ...fonts.medium, color: colors.onAction },
  joinedLabel: { color: colors.light.text },
});
