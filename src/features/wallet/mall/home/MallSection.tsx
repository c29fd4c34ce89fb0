import { memo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PointMallSectionDto } from '@/foundation/records';
import { colors, radius, space } from '@/ui/kit/theme';
import type { MallItem } from '../itemKinds';
import { mallColors } from '../look';
import { MallTile } from './MallTile';

type Props = { pointMallSection: PointMallSectionDto<MallItem>; onOpen: (item: MallItem) => void };

export const MallSection = memo(function MallSection({ pointMallSection, onOpen }: Props) {
  const { title, subtitle, items = [] } = pointMallSection;
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <View style={styles.side} />
        <View style={styles.diamond} />
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <View style={styles.diamond} />
        <Text numberOfLines={1} style={[styles.side, styles.subtitle]}>
          {subtitle}
        </Text>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {items.map((item, index) => (
          <MallTile key={item.id ?? `group ${index}`} item={item} onOpen={onOpen} />
        ))}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    minHeight: 160,
    marginHorizontal: 10,
    marginTop: 10,
    borderTopLeftRadius: radius.m,
    borderTopRightRadius: radius.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: mallColors.faint,
    backgroundColor: colors.light.card,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.m },
  side: { flex: 1 },
  diamond: {
    width: 6,
    height: 6,
    backgroundColor: colors.accent,
    transform: [{ rotate: '45deg' }],
  },
  title: {
    flexShrink: 1,
    fontSize: 13,
    fontWeight: 'bold',
    letterSpacing: 2,
    color: colors.light.text,
  },
  subtitle: { fontSize: 11, textAlign: 'right', color: mallColors.faint },
});
