import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Room for one row of buttons; a footer that holds more is made taller by what it adds. */
export const SUBMIT_FOOTER_BASE_HEIGHT = 82;

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** The white bar under a screen or dialog with its buttons side by side. */
export const SubmitFooter = memo(function SubmitFooter({ children, style }: Props) {
  return <View style={[styles.bar, style]}>{children}</View>;
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: SUBMIT_FOOTER_BASE_HEIGHT,
    paddingHorizontal: 6,
    paddingVertical: 14,
    backgroundColor: '#ffffff',
    elevation: 30,
  },
});
