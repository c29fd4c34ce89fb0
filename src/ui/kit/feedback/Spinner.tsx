import { useContext, useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import { Arc } from '../charts/Arc';
import { OnScreenContext } from '../hooks/onScreen';
import { colors } from '../theme';
import { SystemSpinner } from './SystemSpinner';

export type SpinnerProps = { size?: number; color?: string };

const TURN_MS = 900;

/** The system's indicator on Android, a turning arc elsewhere. It stops in a covered screen. */
export function Spinner({ size = 40, color = colors.accent }: SpinnerProps) {
  return IsAndroid ? (
    <SystemSpinner size={size} color={color} />
  ) : (
    <TurningArc size={size} color={color} />
  );
}

function TurningArc({ size, color }: Required<SpinnerProps>) {
  const isTurning = useContext(OnScreenContext);
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (!isTurning) return;
    turn.setValue(0);
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_MS,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn, isTurning]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      role="progressbar"
      aria-label="加载中"
      style={{ width: size, height: size, transform: [{ rotate }] }}
    >
      <Arc size={size} color={color} />
    </Animated.View>
  );
}
