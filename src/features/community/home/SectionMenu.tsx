import type { ReactNode } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, text } from '@/ui/kit/theme';

export type SectionMenuItem = {
  key: string;
  getIcon: () => ReactNode;
  textLabel?: string;
  textLabelStyle?: StyleProp<TextStyle>;
  /** The accessibility label, for an item without a meaningful caption. */
  label?: string;
  onPressHandler: () => void;
};

type Props = {
  items: readonly SectionMenuItem[];
  style?: StyleProp<ViewStyle>;
  sectionMenuItemStyle?: StyleProp<ViewStyle>;
};

/** A wrapping row of icon buttons, each with its caption on a small plate. */
export const SectionMenu = ({ items, style, sectionMenuItemStyle }: Props) => (
  <View style={[styles.menu, style]}>
    {items.map(item => (
      <Touchable
        key={item.key}
        aria-label={item.label}
        style={[styles.item, sectionMenuItemStyle]}
        onPress={item.onPressHandler}
      >
        {item.getIcon()}
        {item.textLabel ? (
          <View style={styles.plate}>
            <Image source={icons.chat.chatTitleBg} resizeMode="contain" style={styles.picture} />
            <Text numberOfLines={1} style={[styles.caption, item.textLabelStyle]}>
              {item.textLabel}
            </Text>
          </View>
        ) : null}
      </Touchable>
    ))}
  </View>
);

const plate = { width: 46, height: 24 };

const styles = StyleSheet.create({
  menu: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  item: { alignItems: 'center', justifyContent: 'center' },
  // The top padding clears the pointed tip of the plate's picture.
  plate: { ...plate, paddingTop: 5.5, marginTop: 2 },
  picture: { ...plate, position: 'absolute', top: 0 },
  caption: { ...text.small, textAlign: 'center', color: colors.light.text },
});
