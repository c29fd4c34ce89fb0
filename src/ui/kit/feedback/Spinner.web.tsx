import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Arc } from '../charts/Arc';
import { colors } from '../theme';
import type { SpinnerProps } from './Spinner';

export type { SpinnerProps } from './Spinner';

/** The style sheet turns the arc, so that the masks of covered screens cost no script time. */
export function Spinner({ size = 40, color = colors.accent }: SpinnerProps) {
  return (
    <View
      role="progressbar"
      aria-label="加载中"
      style={[styles.turning, { width: size, height: size }]}
    >
      <Arc size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: [{ '100%': { transform: 'rotate(360deg)' } }],
    animationDuration: '900ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
