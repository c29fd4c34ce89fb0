import {
  Image,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { colors, fonts, radius } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { palette } from '../palette';

export type IconTab = {
  label: string;
  icon: ImageSourcePropType;
  tintColorIfActive?: string;
};

type Props = IconTab & {
  index: number;
  isActive: boolean;
  onPress: (index: number) => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

const INACTIVE = colors.grounds.tabIcon;
/** Only Latin labels get the condensed font, which has no Chinese glyphs. */
const isLatin = (label: string) => /^\w+$/.test(label);

export const IconTabButton = ({ label, icon, index, isActive, ...props }: Props) => (
  <Pressable
    role="tab"
    aria-label={label}
    aria-selected={isActive}
    style={styles.place}
    onPress={() => props.onPress(index)}
    onLayout={props.onLayout}
  >
    <View style={[styles.button, isActive && styles.active]}>
      <Image
        source={icon}
        resizeMode="contain"
        tintColor={isActive ? props.tintColorIfActive : undefined}
        style={[styles.icon, !isActive && styles.faded]}
      />
      <Text
        style={[
          styles.label,
          isLatin(label) ? styles.latin : styles.chinese,
          isActive && styles.activeLabel,
        ]}
      >
        {label}
      </Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  place: { justifyContent: 'center', paddingHorizontal: onPhone(4, 8) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: ws(120),
    paddingHorizontal: 5,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: INACTIVE,
    backgroundColor: INACTIVE,
  },
  active: { borderColor: colors.action, backgroundColor: colors.dark.card },
  icon: { width: 19, height: 16 },
  faded: { opacity: 0.2 },
  label: { marginHorizontal: 3, lineHeight: 18, color: palette.tertiary },
  latin: { ...fonts.numberBold, fontSize: 14 },
  chinese: { ...fonts.semibold, fontSize: 13 },
  activeLabel: { color: colors.dark.text },
});
