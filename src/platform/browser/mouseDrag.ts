import { type Axis, canScroll, type Drag, dragScroller, stopGlide } from './scrollDrag';

/** Up to this distance a press is still a click. */
const SLOP = 8;
/** The speed at release is measured over this time. */
const SPEED_WINDOW_MS = 100;
const MAX_SPEED = 4;

const pullable = new WeakMap<Element, Drag>();

/** Downward drags inside the element go to `pull` while its list is at the top. */
export function onMousePull(element: Element, pull: Drag): () => void {
  pullable.set(element, pull);
  return () => void pullable.delete(element);
}

/**
 * Finds the innermost element that can follow the drag. Without one, the drag is left to the
 * responder system, where tab pages and other `PanResponder`s take it.
 */
function findDrag(target: Element, axis: Axis, distance: number): Drag | undefined {
  for (let element: Element | null = target; element; element = element.parentElement) {
    if (!(element instanceof HTMLElement)) continue;
    if (canScroll(element, axis, distance)) return dragScroller(element, axis);
    if (axis === 'y' && distance > 0 && pullable.has(element)) return pullable.get(element);
    // A `touch-action` that blocks touch scrolling on this axis blocks mouse dragging too.
    const { touchAction } = getComputedStyle(element);
    if (touchAction === 'none' || touchAction === (axis === 'x' ? 'pan-y' : 'pan-x')) break;
  }
  return undefined;
}

/** The browser sends a click after the button is released, even at the end of a drag. */
function swallowClick() {
  const swallow = (click: Event) => {
    click.stopPropagation();
    click.preventDefault();
  };
  const remove = () => window.removeEventListener('click', swallow, true);
  window.addEventListener('click', swallow, true);
  // Input can arrive before a timer fires, and the next click must count.
  window.addEventListener('mousedown', remove, { capture: true, once: true });
  setTimeout(remove);
}

function follow(down: MouseEvent, target: Element) {
  // The phone frame is scaled down in a small window.
  const scale = document.body.getBoundingClientRect().width / document.body.offsetWidth;
  const offsetOf = (event: MouseEvent) => ({
    x: (event.clientX - down.clientX) / scale,
    y: (event.clientY - down.clientY) / scale,
  });
  let axis: Axis | undefined;
  let drag: Drag | undefined;
  let recent = [down];

  const onMove = (event: MouseEvent) => {
    // The button was released where the page could not see it.
    if (!event.buttons) return onRelease(event);
    const offset = offsetOf(event);
    if (!axis) {
      if (Math.hypot(offset.x, offset.y) < SLOP) return;
      axis = Math.abs(offset.x) > Math.abs(offset.y) ? 'x' : 'y';
      drag = findDrag(target, axis, offset[axis]);
      // React Native for Web ends the current press or pan at this event, as at `touchcancel`.
      if (drag) target.dispatchEvent(new MouseEvent('dragstart', { bubbles: true }));
    }
    recent = [...recent.filter(isRecentAt(event)), event];
    drag?.move(offset[axis]);
  };

  const onRelease = (event: MouseEvent) => {
    window.removeEventListener('mousemove', onMove, true);
    window.removeEventListener('mouseup', onRelease, true);
    if (!axis) return;
    swallowClick();
    const distance = offsetOf(event)[axis];
    const earlier = recent.find(isRecentAt(event)) ?? event;
    const speed = (distance - offsetOf(earlier)[axis]) / (event.timeStamp - earlier.timeStamp || 1);
    drag?.end(distance, Math.max(-MAX_SPEED, Math.min(MAX_SPEED, speed)));
  };

  window.addEventListener('mousemove', onMove, true);
  window.addEventListener('mouseup', onRelease, true);
}

const isRecentAt = (now: Event) => (event: Event) =>
  now.timeStamp - event.timeStamp <= SPEED_WINDOW_MS;

/** Lets the mouse drag every scroll view like a finger. A drag never counts as a press. */
export function enableMouseDrag() {
  window.addEventListener(
    'mousedown',
    down => {
      stopGlide();
      const { target } = down;
      if (down.button !== 0 || !(target instanceof Element)) return;
      // In an input or selectable text, a drag selects instead.
      if (getComputedStyle(target).userSelect !== 'text') follow(down, target);
    },
    true,
  );
  window.addEventListener('wheel', stopGlide, { capture: true, passive: true });
  // The browser's native drag of an image or link would cancel the gesture.
  window.addEventListener(
    'dragstart',
    event => {
      if (!event.isTrusted) return;
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );
}
