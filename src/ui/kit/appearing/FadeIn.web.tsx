import { StyleSheet, View, type ViewStyle } from 'react-native';
import type * as Phone from './FadeIn';

/** A CSS animation, because `Animated` would render the view again on every frame. */
export const FadeIn: typeof Phone.FadeIn = ({ duration, style, ...rest }) => (
  <View
    {...rest}
    style={[style, styles.fading, { animationDuration: `${duration}ms` } as ViewStyle]}
  />
);

const styles = StyleSheet.create({
  fading: { animationKeyframes: [{ '0%': { opacity: 0 } }] } as ViewStyle,
});
