import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

export type ScoreBoardHandle = {
  /** Collapses or expands the scoreboard. Throttled to one call a second. */
  hideScoreBoard(hidden: boolean): void;
};

const HIDE_EVERY_MS = 1000;
const FOLD_MS = 300;

/** Animates the scoreboard's height through the ref's handle. A new `resetKey` expands it. */
export function useFolding(ref: Ref<ScoreBoardHandle> | undefined, full: number, resetKey: string) {
  const [isHidden, setIsHidden] = useState(false);
  const lastCall = useRef(Number.NEGATIVE_INFINITY);
  const height = useRef(new Animated.Value(full)).current;
  const target = useRef(full);

  useImperativeHandle(ref, () => ({
    hideScoreBoard(hidden) {
      const now = Date.now();
      if (now - lastCall.current < HIDE_EVERY_MS) return;
      lastCall.current = now;
      setIsHidden(hidden);
    },
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key is only a trigger
  useEffect(() => setIsHidden(false), [resetKey]);

  useEffect(() => {
    const toValue = isHidden ? 0 : full;
    if (target.current === toValue) return;
    target.current = toValue;
    const easing = Easing.inOut(Easing.ease);
    Animated.timing(height, { toValue, duration: FOLD_MS, easing, useNativeDriver: false }).start();
  }, [height, full, isHidden]);

  return { height, isHidden };
}
