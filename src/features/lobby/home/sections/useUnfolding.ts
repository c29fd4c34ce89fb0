import { startTransition, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

const UNFOLD_MS = 300;

/** Runs between 0 (closed) and 1 (open). What is closed isn't drawn, once it has folded up. */
export function useUnfolding(isOpen: boolean) {
  const unfolded = useRef(new Animated.Value(isOpen ? 1 : 0)).current;
  const target = useRef(isOpen);
  const [isBodyThere, setIsBodyThere] = useState(isOpen);

  useEffect(() => {
    if (target.current === isOpen) return;
    target.current = isOpen;
    // The header turns at once, and its section is drawn while it unfolds.
    if (isOpen) startTransition(() => setIsBodyThere(true));
    Animated.timing(unfolded, {
      toValue: isOpen ? 1 : 0,
      duration: UNFOLD_MS,
      useNativeDriver: false,
    }).start(({ finished }) => {
      if (finished && !isOpen) setIsBodyThere(false);
    });
  }, [unfolded, isOpen]);

  return { unfolded, isBodyThere };
}
