import { StyleSheet, Text, View } from 'react-native';
import { NewsType } from '@/foundation/codes/community';
import type { CodeDto } from '@/foundation/records';
import { colors, fonts, radius } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { palette } from '../palette';
import { FilterText } from '../widgets/FilterText';

const dotColors: Readonly<Record<number, string | undefined>> = {
  [NewsType.Breaking]: '#ff4e00',
  [NewsType.Injury]: colors.prize,
  [NewsType.Lineup]: '#008aff',
  [NewsType.Analysis]: colors.accent,
  [NewsType.GameExpress]: '#cd8500',
  [NewsType.PersonalLife]: '#ff69b4',
  [NewsType.ThirdParty]: '#37B819',
};

/** A category's coloured dot and name: small on a card, large in the filter. */
export function renderNewsCategoryTag(category?: CodeDto, large = false) {
  if (!category?.name) return null;
  const side = large ? 8 : 6;
  const backgroundColor = dotColors[category.id ?? 0] ?? colors.dark.text;
  return (
    <View style={styles.tag}>
      <View style={[styles.dot, { width: side, height: side, backgroundColor }]} />
      {large ? (
        <FilterText>{category.name}</FilterText>
      ) : (
        <Text numberOfLines={1} style={styles.name}>
          {category.name}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { borderRadius: radius.round },
  name: { ...fonts.regular, fontSize: onPhone(10, 12), color: palette.tertiary },
});
