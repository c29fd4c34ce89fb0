import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type PanResponderGestureState, Platform } from 'react-native';
import { useStableCallback } from '../hooks/useStableCallback';

/** Less than tab pages need, so that a row on such a page gets the gesture first. */
const SLOP = 8;
const SLIDE_MS = 180;
/** On release, the row's position is projected this far ahead at its current speed. */
const MOMENTUM_MS = 120;
const HINT = { delay: 500, hold: 400, share: 0.6 };

/** Only one row is open at a time. */
let closeOpenRow: (() => void) | undefined;

/** The gesture and position of a row that slides to the left by `distance`. */
export function useSlideAside(distance: number, showsHint: boolean) {
  const [x] = useState(() => new Animated.Value(0));
  const [isOpen, setIsOpen] = useState(false);
  const origin = useRef(0);

  const slideTo = useStableCallback((toValue: number, delay?: number) =>
    Animated.timing(x, {
      toValue,
      delay,
      duration: SLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    }),
  );
  const close = useStableCallback(() => {
    setIsOpen(false);
    slideTo(0).start();
  });
  const closeOthers = () => {
    if (closeOpenRow !== close) closeOpenRow?.();
    closeOpenRow = close;
  };
  const open = () => {
    closeOthers();
    setIsOpen(true);
    slideTo(-distance).start();
  };

  const shouldCapture = useStableCallback(
    (_: unknown, { dx, dy }: PanResponderGestureState) =>
      Math.abs(dx) >= SLOP && Math.abs(dx) > 2 * Math.abs(dy) && (dx < 0 || isOpen),
  );
  const begin = useStableCallback(() => {
    closeOthers();
    origin.current = isOpen ? -distance : 0;
  });
  const move = useStableCallback((_: unknown, { dx }: PanResponderGestureState) =>
    x.setValue(Math.max(-distance, Math.min(0, origin.current + dx))),
  );
  const end = useStableCallback((_: unknown, { dx, vx }: PanResponderGestureState) =>
    origin.current + dx + vx * MOMENTUM_MS < -distance / 2 ? open() : close(),
  );
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: shouldCapture,
      onPanResponderGrant: begin,
      onPanResponderMove: move,
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
      onPanResponderTerminationRequest: () => false,
    }),
  );

  useEffect(() => {
    if (!showsHint) return;
    Animated.sequence([slideTo(-distance * HINT.share, HINT.delay), slideTo(0, HINT.hold)]).start();
  }, [showsHint, distance, slideTo]);
  useEffect(
    () => () => {
      if (closeOpenRow === close) closeOpenRow = undefined;
    },
    [close],
  );

  return { x, isOpen, open, close, panHandlers };
}
