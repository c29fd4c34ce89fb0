/** Listeners by event name, for adapters whose service reports events. */
export function makeEmitter<Events extends Record<string, unknown>>() {
  const listeners = new Map<keyof Events, Set<(event: never) => void>>();
  return {
    on<Name extends keyof Events>(name: Name, listener: (event: Events[Name]) => void) {
      const all = listeners.get(name) ?? new Set();
      listeners.set(name, all.add(listener));
      return () => void all.delete(listener);
    },
    /** Returns whether anybody listened. */
    emit<Name extends keyof Events>(name: Name, event: Events[Name]): boolean {
      const all = [...(listeners.get(name) ?? [])];
      for (const listener of all) listener(event as never);
      return all.length > 0;
    },
  };
}
