import LottieView from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export type VectorAnimationProps = {
  /** A Bodymovin animation, as the JSON file gives it. */
  source: object;
  loop?: boolean;
  autoPlay?: boolean;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function VectorAnimation({ source, loop, autoPlay, onEnd, style }: VectorAnimationProps) {
  return (
    <LottieView
      source={source as never}
      loop={loop ?? true}
      autoPlay={autoPlay ?? true}
      onAnimationFinish={isCancelled => !isCancelled && onEnd?.()}
      style={style}
    />
  );
}
