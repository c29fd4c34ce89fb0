import { type ComponentType, memo } from 'react';

/**
 * Like `memo`, but ignores changes of function props, so that new callbacks don't re-render
 * hundreds of rows. A row keeps its old callbacks until another prop changes.
 */
export function memoIgnoringCallbacks<Props extends object>(Row: ComponentType<Props>) {
  return memo(Row, (before, after) => {
    const keys = new Set([...Object.keys(before), ...Object.keys(after)]) as Set<keyof Props>;
    return Array.from(keys).every(
      key =>
        before[key] === after[key] ||
        (typeof before[key] === 'function' && typeof after[key] === 'function'),
    );
  });
}
