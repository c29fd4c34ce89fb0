import { type ComponentType, memo } from 'react';

/**
 * Lists hand their rows new callbacks at every drawing, and hundreds of rows must not care. A row
 * keeps the ones it got until something that it shows has changed.
 */
export function drawnOnce<Props extends object>(Row: ComponentType<Props>) {
  return memo(Row, (before, after) => {
    const keys = new Set([...Object.keys(before), ...Object.keys(after)]) as Set<keyof Props>;
    return Array.from(keys).every(
      key =>
        before[key] === after[key] ||
        (typeof before[key] === 'function' && typeof after[key] === 'function'),
    );
  });
}
