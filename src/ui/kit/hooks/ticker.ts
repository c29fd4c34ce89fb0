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
