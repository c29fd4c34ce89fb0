import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { navBarMiddleTextFontSize } from '@/foundation/constants';
import { ModalTypes } from '@/shell/modals/modalTypes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, TOUCH_TARGET } from '@/ui/kit/theme';

const middleBtnType = { Ranking: 'Ranking', GameMode: 'GameMode' } as const;

type Props = {
  /** One of `middleBtnType`, or the id of a dialog, for which the button shows the help icon. */
  Type?: string;
  middleBtnText?: string;
  /** Whether the title's drop-down is open. */
  isActive?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The centre of an in-screen nav bar: a help icon, a drop-down title, or the children. */
export function NavMiddleButton(props: Props) {
  const { Type, middleBtnText, isActive = false, onPress, style, children } = props;
  if (Type !== undefined && ModalTypes.includes(Type)) {
    return (
      <Touchable aria-label="帮助" onPress={onPress} style={[styles.button, style]}>
        <Image source={icons.help} resizeMode="contain" style={styles.help} />
      </Touchable>
    );
  }
  if (children) return children;
  if (Type !== middleBtnType.Ranking && Type !== middleBtnType.GameMode) return null;
  return (
    <Touchable aria-expanded={isActive} onPress={onPress} style={[styles.button, style]}>
      <Text numberOfLines={1} style={styles.text}>
        {middleBtnText}
      </Text>
      <Icon name={isActive ? 'angle-up' : 'angle-down'} size={20} color={colors.dark.text} />
    </Touchable>
  );
}

NavMiddleButton.middleBtnType = middleBtnType;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: TOUCH_TARGET,
    minHeight: TOUCH_TARGET,
  },
  help: { width: 24, height: 24, tintColor: colors.dark.text },
  text: { fontSize: navBarMiddleTextFontSize, marginRight: space.xs, color: colors.dark.text },
});
