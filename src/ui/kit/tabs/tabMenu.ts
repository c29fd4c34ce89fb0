import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '../theme';
import { hs } from '../units';

export type TabStyleMenuItem = {
  key: string | number;
  textLabel: string;
  /** The name for analytics. Defaults to the label. */
  pageName?: string;
  /** `TabStyleMenu` passes whether the item is active; a disabled `MenuBtn` passes a colour. */
  getIcon?: (state?: boolean | string) => ReactNode;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeStyle?: StyleProp<ViewStyle>;
  activeBtnStyle?: StyleProp<ViewStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveBtnStyle?: StyleProp<ViewStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  renderRedDot?: () => ReactNode;
  /** The next three apply only to `MenuBtn`. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
};

/** Styles shared by `TabStyleMenu` and `MenuBtn`. */
export const menuStyles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    marginVertical: 2,
    borderRadius: hs(30),
    backgroundColor: colors.grounds.tabStrip,
  },
  activeButton: { backgroundColor: colors.action },
  icon: { marginRight: 3 },
  label: { fontSize: 13, fontWeight: 'bold', paddingVertical: 2, color: colors.light.quiet },
  activeLabel: { color: 'white' },
});
