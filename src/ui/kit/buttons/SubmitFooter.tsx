import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { extendBottom, useBottomInset } from '../insets/bottomEdge';
import { colors } from '../theme';

/** The height for one row of buttons. A taller footer adds its extra content to this. */
export const SUBMIT_FOOTER_BASE_HEIGHT = 82;

type Props = {
  children?: ReactNode;
  /** A `height` or padding given here is without the bottom inset, which is added to it. */
  style?: StyleProp<ViewStyle>;
  /** In a dialog's card, away from the bottom of the window, the footer takes no inset. */
  isInCard?: boolean;
};

/** The white bar under a screen or dialog with its buttons side by side. */
export const SubmitFooter = memo(function SubmitFooter({ children, style, isInCard }: Props) {
  const inset = useBottomInset();
  return <View style={extendBottom([styles.bar, style], isInCard ? 0 : inset)}>{children}</View>;
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: SUBMIT_FOOTER_BASE_HEIGHT,
    paddingHorizontal: 6,
    paddingVertical: 14,
    backgroundColor: colors.light.card,
    elevation: 30,
  },
});
