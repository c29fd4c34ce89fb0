type Listener = () => void;

const listeners = new Set<Listener>();
let timer: ReturnType<typeof setInterval> | undefined;

const notifyListeners = () => {
  for (const listener of listeners) listener();
};

/**
 * Calls the listener every second until the returned function is called. All countdowns share one
 * interval, which is cleared while there are no listeners.
 */
export function onTick(listener: Listener): () => void {
  listeners.add(listener);
  timer ??= setInterval(notifyListeners, 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** Calls the listener when a new minute has begun. */
export function onMinute(listener: Listener): () => void {
  let last: number | undefined;
  return onTick(() => {
    const minute = Math.trunc(Date.now() / 60_000);
    if (minute !== last) listener();
    last = minute;
  });
}
