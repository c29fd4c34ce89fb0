/** Wraps a handler so that re-entrant calls are ignored. */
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
 * Wraps an async handler so that further calls are ignored until its promise settles. The returned
 * promise never rejects, so the handler must report its own failures.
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
      // The handler reports its own failures.
    }
    if (result instanceof Promise) return result.then(free, free);
    free();
    return Promise.resolve();
  };
}

type Observed<State> = { getState(): State; subscribe(listener: () => void): () => void };

/**
 * Calls `onChange` with the selected value now and after each change. Returns the unsubscribe
 * function.
 */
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
