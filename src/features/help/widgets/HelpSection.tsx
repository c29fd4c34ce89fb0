/*
 * Draws the card that frames one section of a help page: a title row with an icon badge and a line
 * under it, then the section's content.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { colors, fonts, radius, text } from '@/ui/kit/theme';
import { helpColors } from '../helpTheme';

type Props = {
  icon: ImageSourcePropType;
  /**
   * Applied after the base style, so it can tint the icon or override its size.
   */
  iconStyle?: StyleProp<ImageStyle>;
  title: string;
  children: ReactNode;
};

/** The white card of a help page, with its icon in a badge on the top edge. */
export const HelpSection = ({ icon, iconStyle, title, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.titleRow}>
      <View style={styles.badge}>
        <Image source={icon} resizeMode="contain" style={[styles.icon, iconStyle]} />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
    <View style={styles.body}>{children}</View>
  </View>
);

/**
 * The badge is shifted by `top` and `left`, which move it without changing the layout around it.
 * With the card's top padding of 5, the shift of -10 lifts it 5 above the card's edge, into the
 * margin of 20. The shift of 5 to the right leaves 15 of the title's left margin of 20 visible.
 */
const styles = StyleSheet.create({
  card: {
    margin: 10,
    marginTop: 20,
    padding: 10,
    paddingTop: 5,
    borderRadius: 5,
    backgroundColor: colors.light.card,
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: helpColors.line,
  },
  badge: {
    top: -10,
    left: 5,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.light.card,
  },
  icon: { width: 20, height: 20 },
  title: { ...text.body, ...fonts.semibold, flex: 1, marginLeft: 20, color: colors.light.text },
  body: { padding: 10, paddingTop: 15 },
});
