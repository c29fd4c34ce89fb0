/*
 * Renders a menu item as a single button, with an optional icon above or beside its label as
 * `menuStyles` lays them out.
 */
import { Pressable, Text, View } from 'react-native';
import { menuStyles, type TabStyleMenuItem } from '../tabs/tabMenu';
import { colors } from '../theme';

/** One button in the look of the tab menu. */
export function MenuBtn({ item }: { item: TabStyleMenuItem }) {
  const { disabled = false, getIcon } = item;
  // When disabled, this colour goes to the border, the icon and the label. It stands last in the
  // style arrays, so it wins over the item's own styles; an enabled icon is called without a
  // colour and uses its default.
  const faded = colors.light.ground;
  return (
    <View style={item.style}>
      <Pressable role="button" disabled={disabled} onPress={item.onPress}>
        <View
          style={[
            menuStyles.button,
            item.buttonStyle,
            disabled && { borderWidth: 1, borderColor: faded },
          ]}
        >
          {getIcon ? (
            <View style={menuStyles.icon}>{disabled ? getIcon(faded) : getIcon()}</View>
          ) : null}
          <Text style={[menuStyles.label, item.textStyle, disabled && { color: faded }]}>
            {item.textLabel}
          </Text>
        </View>
      </Pressable>
    </View>
  );
}
