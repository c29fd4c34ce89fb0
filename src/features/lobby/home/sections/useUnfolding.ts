import { startTransition, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

const UNFOLD_MS = 300;

/** Animates from 0 (collapsed) to 1 (expanded). The body unmounts once it has collapsed. */
export function useUnfolding(isOpen: boolean) {
  const unfolded = useRef(new Animated.Value(isOpen ? 1 : 0)).current;
  const target = useRef(isOpen);
  const [isBodyMounted, setIsBodyMounted] = useState(isOpen);

  useEffect(() => {
    if (target.current === isOpen) return;
    target.current = isOpen;
    // The body mounts in a transition, so that the header responds to the press immediately.
    if (isOpen) startTransition(() => setIsBodyMounted(true));
    Animated.timing(unfolded, {
      toValue: isOpen ? 1 : 0,
      duration: UNFOLD_MS,
      useNativeDriver: false,
    }).start(({ finished }) => {
      if (finished && !isOpen) setIsBodyMounted(false);
    });
  }, [unfolded, isOpen]);

  return { unfolded, isBodyMounted };
}
