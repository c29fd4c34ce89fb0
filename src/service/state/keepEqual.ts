type Branch = Record<string, unknown>;

const isBranch = (value: unknown): value is Branch => {
  if (typeof value !== 'object' || value === null) return false;
  const kind = Object.getPrototypeOf(value);
  return kind === Object.prototype || kind === Array.prototype || kind === null;
};

/** A deep comparison that copies nothing: most responses, and most of their rows, are unchanged. */
function isEqual(old: unknown, next: unknown): boolean {
  if (old === next) return true;
  if (Array.isArray(old) && Array.isArray(next)) {
    return old.length === next.length && next.every((item, index) => isEqual(old[index], item));
  }
  if (!isBranch(old) || !isBranch(next) || Array.isArray(old) || Array.isArray(next)) return false;
  for (const key in next) if (!(key in old) || !isEqual(old[key], next[key])) return false;
  for (const key in old) if (!(key in next)) return false;
  return true;
}

/**
 * Structural sharing: returns `next` with every unchanged part taken from `old`, or `old` itself if
 * nothing changed, so that only the changed rows of a list render again. Neither value is mutated.
 */
export function keepEqual<Value>(old: unknown, next: Value): Value {
  if (isEqual(old, next)) return old as Value;
  if (!isBranch(old) || !isBranch(next) || Array.isArray(old) !== Array.isArray(next)) return next;

  let mixed: Branch | undefined;
  for (const key of Object.keys(next)) {
    const kept = keepEqual(old[key], next[key]);
    if (kept !== next[key]) {
      mixed ??= (Array.isArray(next) ? [...next] : { ...next }) as Branch;
      mixed[key] = kept;
    }
  }
  return (mixed ?? next) as Value;
}
