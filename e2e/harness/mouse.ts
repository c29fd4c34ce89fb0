import type { Locator } from 'playwright-core';

/** Drags with the mouse from the middle of `from`, by this distance in points. */
export async function drag(from: Locator, { x = 0, y = 0 }) {
  // Hovering waits until the element is at rest and nothing covers it.
  await from.hover();
  const box = await from.boundingBox();
  if (!box) throw new Error('There is nothing to drag.');
  const { mouse } = from.page();
  await mouse.down();
  await mouse.move(box.x + box.width / 2 + x, box.y + box.height / 2 + y, { steps: 12 });
  await mouse.up();
}
