/**
 * Marks the app as busy for `ms`, while it ignores some taps: a browser exposes that as `aria-busy`
 * to screen readers and browser tests. A later call with the same `reason` replaces the earlier
 * one, which is how a mark of `Infinity` ends. Phones have no such state for a whole app.
 */
export const markBusy: (reason: string, ms: number) => void = () => {};
