import type { Path } from 'fontkit';

type Point = { x: number; y: number };

const step = (from: Point, to: Point) => {
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  return { x: (to.x - from.x) / length, y: (to.y - from.y) / length };
};
const same = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y) < 0.5;

/** The next distinct point of a contour in the given direction. */
function neighbour(ring: Point[], at: number, direction: 1 | -1): Point {
  for (let i = 1; i < ring.length; i++) {
    const other = ring[(at + direction * i + ring.length * i) % ring.length];
    if (!same(other, ring[at])) return other;
  }
  return ring[at];
}

/**
 * Makes a glyph lighter by moving every edge `by` units inwards. The fill is on the left of the
 * outline's direction.
 */
export function makeThinner(path: Path, by: number): void {
  const rings: Point[][] = [];
  for (const { command, args } of path.commands) {
    if (command === 'moveTo') rings.push([]);
    for (let i = 0; i < args.length; i += 2) rings.at(-1)?.push({ x: args[i], y: args[i + 1] });
  }
  const moved = rings.flatMap(ring =>
    ring.map((point, i) => {
      const before = step(neighbour(ring, i, -1), point);
      const after = step(point, neighbour(ring, i, 1));
      // Limit the mitre, or sharp corners would move far out of the glyph.
      const reach = by / Math.max(0.3, 1 + before.x * after.x + before.y * after.y);
      return [point.x - (before.y + after.y) * reach, point.y + (before.x + after.x) * reach];
    }),
  );
  let next = 0;
  for (const command of path.commands) {
    command.args = command.args.flatMap((_, i) => (i % 2 ? [] : moved[next++]));
  }
}
