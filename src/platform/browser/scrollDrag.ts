export type Axis = 'x' | 'y';

/** The target of a mouse drag. Distances are from the drag's start; speeds are in points per ms. */
export type Drag = { move(distance: number): void; end(distance: number, speed: number): void };

const SIDES = {
  x: {
    position: 'scrollLeft',
    content: 'scrollWidth',
    view: 'clientWidth',
    overflow: 'overflowX',
    start: 'offsetLeft',
    size: 'offsetWidth',
  },
  y: {
    position: 'scrollTop',
    content: 'scrollHeight',
    view: 'clientHeight',
    overflow: 'overflowY',
    start: 'offsetTop',
    size: 'offsetHeight',
  },
} as const;

/** A released list coasts as far as its speed would take it in this time. */
const MOMENTUM_MS = 220;
const COAST_MS = 660;
const SNAP_MS = 250;
/** A drag this long turns a page, however slow it is. */
const TURN_DISTANCE = 40;

/** -1 for an inverted list, which is rendered mirrored and so scrolls against the drag. */
function directionOf(element: HTMLElement, axis: Axis): number {
  const { a, d } = new DOMMatrix(getComputedStyle(element).transform);
  return (axis === 'x' ? a : d) < 0 ? -1 : 1;
}

/** Whether the user may scroll the element, and it has room for a drag in that direction. */
export function canScroll(element: HTMLElement, axis: Axis, distance: number): boolean {
  const { position, content, view, overflow } = SIDES[axis];
  if (!['auto', 'scroll'].includes(getComputedStyle(element)[overflow])) return false;
  const isTowardsStart = distance * directionOf(element, axis) > 0;
  const room = isTowardsStart
    ? element[position]
    : element[content] - element[view] - element[position];
  return room >= 1;
}

/** The scroll positions at which a pager or a carousel rests. Other lists have none. */
function findSnapPoints(scroller: HTMLElement, axis: Axis): number[] {
  const { view, start, size } = SIDES[axis];
  if (getComputedStyle(scroller).scrollSnapType === 'none') return [];
  return [...scroller.querySelectorAll<HTMLElement>(':scope > * > *')].flatMap(page => {
    const align = getComputedStyle(page).scrollSnapAlign;
    if (align === 'none') return [];
    return page[start] - (align === 'center' ? (scroller[view] - page[size]) / 2 : 0);
  });
}

/** The nearest point, or the nearest one ahead when the drag was long or fast enough. */
function chooseSnapPoint(points: number[], position: number, travel: number): number {
  const byDistance = [...points].sort((a, b) => Math.abs(a - position) - Math.abs(b - position));
  const ahead = byDistance.find(point => (position - point) * travel >= 0);
  return Math.abs(travel) >= TURN_DISTANCE && ahead !== undefined ? ahead : byDistance[0];
}

let glide: { frame: number; interrupt?: () => void } | undefined;

/** Stops a list that still moves after a drag. A page that is being turned jumps into place. */
export function stopGlide() {
  if (!glide) return;
  cancelAnimationFrame(glide.frame);
  glide.interrupt?.();
  glide = undefined;
}

function startGlide(ms: number, onProgress: (share: number) => void, interrupt?: () => void) {
  const began = performance.now();
  const step = () => {
    const time = Math.min(1, (performance.now() - began) / ms);
    onProgress(1 - (1 - time) ** 3);
    glide = time < 1 ? { frame: requestAnimationFrame(step), interrupt } : undefined;
  };
  step();
}

/** Scrolls the element with the mouse, and lets it coast or snap afterwards. */
export function dragScroller(scroller: HTMLElement, axis: Axis): Drag {
  const { position } = SIDES[axis];
  const origin = scroller[position];
  const direction = directionOf(scroller, axis);
  const points = findSnapPoints(scroller, axis);
  // The browser would snap back after every step of the drag.
  const snapType = scroller.style.scrollSnapType;
  scroller.style.scrollSnapType = 'none';

  return {
    move(distance) {
      scroller[position] = origin - distance * direction;
    },
    end(distance, speed) {
      const from = scroller[position];
      const momentum = speed * direction * MOMENTUM_MS;
      const snaps = points.length > 0;
      const travel = distance * direction + momentum;
      const to = snaps ? chooseSnapPoint(points, from, travel) : from - momentum;
      const moveTo = (share: number) => {
        scroller[position] = from + (to - from) * share;
        if (share === 1) scroller.style.scrollSnapType = snapType;
      };
      if (snaps) startGlide(SNAP_MS, moveTo, () => moveTo(1));
      else if (momentum) startGlide(COAST_MS, moveTo);
      else moveTo(1);
    },
  };
}
