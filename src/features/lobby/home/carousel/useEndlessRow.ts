import {
  startTransition,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
} from 'react-native';

/** How many slides are cloned onto each end of the row. */
const CLONES = 4;
const STEP_MS = 4000;
/** Scrolling counts as finished after this long without a scroll event. */
const REST_MS = 150;

type Place = { index: number; isClone: boolean };

function layOut(count: number): Place[] {
  const clones = count > 1 ? CLONES : 0;
  return Array.from({ length: count + 2 * clones }, (_, place) => ({
    index: (place - clones + CLONES * count) % count,
    isClone: place < clones || place >= clones + count,
  }));
}

/**
 * Drives a looping carousel: advances one slide every few seconds, and jumps without animation from
 * a clone to the original slide.
 */
export function useEndlessRow(count: number, slideWidth: number, isPaused: boolean) {
  const places = useMemo(() => layOut(count), [count]);
  const ownStart = places.findIndex(({ isClone }) => !isClone);
  const start = ownStart + Math.min(1, count - 1);
  const list = useRef<ScrollView>(null);
  const offset = useRef(new Animated.Value(start * slideWidth)).current;
  const x = useRef(start * slideWidth);
  const [hasMoved, setHasMoved] = useState(false);
  const timers = useRef<{ [name in 'step' | 'rest']?: ReturnType<typeof setTimeout> }>({});

  const goTo = useCallback(
    (place: number, animated: boolean) => {
      list.current?.scrollTo({ x: place * slideWidth, y: 0, animated });
    },
    [slideWidth],
  );

  /** Jumps from a clone to its original, and returns the resulting position. */
  const leaveClone = useCallback(() => {
    const place = Math.round(x.current / slideWidth);
    // Don't jump in the middle of a swipe.
    const isOnSlide = Math.abs(x.current - place * slideWidth) < 1;
    if (!isOnSlide || !places[place]?.isClone) return place;
    const own = ownStart + places[place].index;
    goTo(own, false);
    return own;
  }, [places, ownStart, slideWidth, goTo]);

  const waitForStep = useCallback(() => {
    clearTimeout(timers.current.step);
    if (count < 2 || isPaused) return;
    timers.current.step = setTimeout(() => {
      goTo(leaveClone() + 1, true);
      waitForStep();
    }, STEP_MS);
  }, [count, isPaused, goTo, leaveClone]);

  useEffect(() => {
    waitForStep();
    return () => clearTimeout(timers.current.step);
  }, [waitForStep]);
  useEffect(() => () => clearTimeout(timers.current.rest), []);

  // Browsers ignore `contentOffset`, and a new set of slides must scroll back to the start.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new slides may have the same start
  useLayoutEffect(() => goTo(start, false), [goTo, start, places]);

  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: Platform.OS !== 'web',
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          x.current = nativeEvent.contentOffset.x;
          // The initial scroll to the start position doesn't count as movement.
          if (Math.abs(x.current - start * slideWidth) > 1) {
            startTransition(() => setHasMoved(true));
          }
          waitForStep();
          clearTimeout(timers.current.rest);
          timers.current.rest = setTimeout(leaveClone, REST_MS);
        },
      }),
    [offset, start, slideWidth, waitForStep, leaveClone],
  );

  return { list, offset, places, start, hasMoved, onScroll };
}
