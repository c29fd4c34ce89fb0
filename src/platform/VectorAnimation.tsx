import LottieView from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export type VectorAnimationProps = {
  /** A Bodymovin animation, as the JSON file gives it. */
  source: object;
  loop?: boolean;
  autoPlay?: boolean;
  onEnd?: () => void;
  /** Scales the animation to cover the box, instead of fitting inside it. */
  isCropped?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function VectorAnimation(props: VectorAnimationProps) {
  const { source, loop, autoPlay, onEnd, isCropped, style } = props;
  return (
    <LottieView
      source={source as never}
      loop={loop ?? true}
      autoPlay={autoPlay ?? true}
      resizeMode={isCropped ? 'cover' : 'contain'}
      onAnimationFinish={isCancelled => !isCancelled && onEnd?.()}
      style={style}
    />
  );
}
