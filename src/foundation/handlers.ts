/** Lets a handler run only while no run of it is in progress. */
export function createDeduplicatedHandler<Args extends unknown[], Result>(
  run: (...args: Args) => Result,
): (...args: Args) => Result | undefined {
  let isBusy = false;
  return (...args) => {
    if (isBusy) return undefined;
    isBusy = true;
    try {
      return run(...args);
    } finally {
      isBusy = false;
    }
  };
}

/**
 * The same for a handler that takes its time: further calls do nothing until its promise settles.
 * The returned promise never fails, so the handler has to report its own failures.
 */
export function createDeduplicatedHandlerAsync<Args extends unknown[]>(
  run: (...args: Args) => unknown,
): (...args: Args) => Promise<void> {
  let isBusy = false;
  const free = () => {
    isBusy = false;
  };
  return (...args) => {
    if (isBusy) return Promise.resolve();
    isBusy = true;
    let result: unknown;
    try {
      result = run(...args);
    } catch {
      // reported by the handler itself
    }
    if (result instanceof Promise) return result.then(free, free);
    free();
    return Promise.resolve();
  };
}

type Observed<State> = { getState(): State; subscribe(listener: () => void): () => void };

/** Tells the selected value now and whenever it is another one. Returns how to stop. */
export function observeStore<State, Value>(
  store: Observed<State>,
  select: (state: State) => Value,
  onChange: (value: Value) => void,
): () => void {
  let last: Value | undefined;
  const check = () => {
    const value = select(store.getState());
    if (Object.is(value, last)) return;
    last = value;
    onChange(value);
  };
  const unsubscribe = store.subscribe(check);
  check();
  return unsubscribe;
}
