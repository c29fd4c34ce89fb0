import { useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Arc } from '../charts/Arc';
import { OnScreenContext } from '../hooks/onScreen';
import { colors } from '../theme';
import type { SpinnerProps } from './Spinner';

export type { SpinnerProps } from './Spinner';

/** A CSS animation turns the arc, which costs no script time. It stops in a covered screen. */
export function Spinner({ size = 40, color = colors.accent }: SpinnerProps) {
  const isOnScreen = useContext(OnScreenContext);
  return (
    <View
      role="progressbar"
      aria-label="加载中"
      style={[isOnScreen && styles.turning, { width: size, height: size }]}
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
