type Branch = Record<string, unknown>;

const isBranch = (value: unknown): value is Branch => {
  if (typeof value !== 'object' || value === null) return false;
  const kind = Object.getPrototypeOf(value);
  return kind === Object.prototype || kind === Array.prototype || kind === null;
};

/**
 * Structural sharing: returns `next` with every unchanged part taken from `old`, or `old` itself if
 * nothing changed, so that only the changed rows of a list render again. Neither value is mutated.
 */
export function keepEqual<Value>(old: unknown, next: Value): Value {
  if (old === next || !isBranch(old) || !isBranch(next)) return next;
  if (Array.isArray(old) !== Array.isArray(next)) return next;

  const keys = Object.keys(next);
  let isSame = keys.length === Object.keys(old).length;
  let mixed: Branch | undefined;
  for (const key of keys) {
    const kept = keepEqual(old[key], next[key]);
    if (kept !== old[key] || !(key in old)) isSame = false;
    if (kept !== next[key]) {
      mixed ??= (Array.isArray(next) ? [...next] : { ...next }) as Branch;
      mixed[key] = kept;
    }
  }
  return (isSame ? old : (mixed ?? next)) as Value;
}
