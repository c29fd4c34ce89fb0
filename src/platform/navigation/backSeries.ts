import { useSyncExternalStore } from 'react';

const SERIES_MS = 1000;

// Shared by all bars: the second tap of a double tap lands on the arrow of the screen beneath.
let seriesEnd: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setSeriesEnd(timer: typeof seriesEnd): void {
  clearTimeout(seriesEnd);
  seriesEnd = timer;
  for (const listener of [...listeners]) listener();
}

/** Also called when a screen opens, so that the first press on its arrow always counts. */
export const endBackSeries = () => setSeriesEnd(undefined);

const isInSeries = () => seriesEnd !== undefined;

/** Goes back on the first press of a series. Each press prolongs the series by a second. */
export function pressBackArrow(goBack: () => void): void {
  const isRepeat = isInSeries();
  setSeriesEnd(setTimeout(endBackSeries, SERIES_MS));
  if (!isRepeat) goBack();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether a press would be ignored now. */
export const useIsInBackSeries = () => useSyncExternalStore(subscribe, isInSeries, isInSeries);
