import { useContext, useEffect, useState } from 'react';
import { getCountDownToNow } from '@/foundation/dates';
import { OnScreenContext } from './onScreen';
import { onTick } from './ticker';

export type TimeLeft = { days: number; hours: number; minutes: number; seconds: number };

const NOTHING: TimeLeft = { days: 0, hours: 0, minutes: 0, seconds: 0 };

function getTimeLeft(time?: string | number): TimeLeft {
  const left = time ? getCountDownToNow(time) : undefined;
  const total = left ? Math.trunc(left.asSeconds()) : 0;
  if (total <= 0) return NOTHING;
  return {
    days: Math.trunc(total / 86_400),
    hours: Math.trunc(total / 3600) % 24,
    minutes: Math.trunc(total / 60) % 60,
    seconds: total % 60,
  };
}

/** The time left until `time` (ISO 8601, or seconds since 1970), updated every second. */
export function useCountdown(time?: string | number): TimeLeft {
  const [left, setLeft] = useState(NOTHING);
  const isOnScreen = useContext(OnScreenContext);

  useEffect(() => {
    if (!isOnScreen) return;
    let unsubscribe: (() => void) | undefined;
    const update = () => {
      const next = getTimeLeft(time);
      setLeft(next);
      if (next === NOTHING) unsubscribe?.();
    };
    // Start after the first paint, so that a list full of countdowns opens without delay.
    const start = setTimeout(() => {
      unsubscribe = onTick(update);
      update();
    });
    return () => {
      clearTimeout(start);
      unsubscribe?.();
    };
  }, [time, isOnScreen]);

  return left;
}
