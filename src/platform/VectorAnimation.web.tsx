import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './VectorAnimation';

export type { VectorAnimationProps } from './VectorAnimation';

export function VectorAnimation({
  source,
  loop = true,
  autoPlay = true,
  onEnd,
  isCropped = false,
  style,
}: VectorAnimationProps) {
  const box = useRef<View>(null);
  const ended = useRef(onEnd);
  ended.current = onEnd;

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isUnmounted = false;
    import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (isUnmounted || !box.current) return;
      animation = player.loadAnimation({
        container: box.current as unknown as Element,
        // The player mutates the data that it is given.
        animationData: structuredClone(source),
        renderer: 'svg',
        loop,
        autoplay: autoPlay,
        rendererSettings: { preserveAspectRatio: isCropped ? 'xMidYMid slice' : 'xMidYMid meet' },
      });
      animation.addEventListener('complete', () => ended.current?.());
    });
    return () => {
      isUnmounted = true;
      animation?.destroy();
    };
  }, [source, loop, autoPlay, isCropped]);

  return <View ref={box} style={style} />;
}
