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

/** So many slides of the other end stand at each end of the row. */
const CLONES = 4;
const STEP_MS = 4000;
/** The row rests when it hasn't moved for so long. */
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
 * A row of slides without an end: it moves on every few seconds, and from a clone it changes
 * unseen to the slide itself.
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

  /** Where the row rests, once it stands on a slide and not on a clone. */
  const leaveClone = useCallback(() => {
    const place = Math.round(x.current / slideWidth);
    // In the middle of a swipe nothing may jump.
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

  // Browsers don't know a first offset, and other slides begin anew.
  // biome-ignore lint/correctness/useExhaustiveDependencies: they may begin at the same place
  useLayoutEffect(() => goTo(start, false), [goTo, start, places]);

  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: Platform.OS !== 'web',
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          x.current = nativeEvent.contentOffset.x;
          // Going to the first slide is no movement.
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
