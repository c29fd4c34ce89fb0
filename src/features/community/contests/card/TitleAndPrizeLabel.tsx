/*
 * Shows a title and the total prize on one line, with an optional icon in front.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, space, text } from '@/ui/kit/theme';

type Props = { title: string; totalPrize: number; prizeUnit: string; icon?: ImageSourcePropType };

/**
 * Only the title can shrink, so a long one is cut off and the prize stays whole. The prize's
 * leading space, as in " 30金币", keeps the two apart.
 */
export const TitleAndPrizeLabel = ({ title, totalPrize, prizeUnit, icon }: Props) => (
  <View style={styles.line}>
    {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.prize}>{` ${totalPrize}${prizeUnit}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: space.s, tintColor: colors.light.text },
  title: { ...text.heading, flexShrink: 1, color: colors.light.text },
  prize: { ...text.heading, ...fonts.semibold, flexShrink: 0, color: colors.prize },
});
