import type { Page } from 'playwright-core';

/** The wait ends after this time even if something keeps moving, such as a scripted loop. */
const PATIENCE_MS = 3000;
const QUIET_MS = 200;

// A string, since Babel's helpers don't exist in the page.
const waitForRest = `new Promise(resolve => {
  const start = performance.now();
  let lastMove = start;
  let quietFrames = 0;
  const moved = () => { lastMove = performance.now(); quietFrames = 0; };
  // Animated writes styles. Countdowns change only texts, and Lottie only its own SVG.
  const observer = new MutationObserver(changes => {
    const isMove = ({ type, target, addedNodes }) =>
      !target.closest('svg') && (type === 'attributes' || [...addedNodes].some(node => node.tagName));
    if (changes.some(isMove)) moved();
  });
  observer.observe(document.body, { subtree: true, childList: true, attributeFilter: ['style', 'class'] });
  addEventListener('scroll', moved, true);
  const willEnd = animation =>
    animation.playState === 'running' && animation.effect.getComputedTiming().endTime !== Infinity;
  const isLoading = image => !image.complete && image.loading !== 'lazy';
  const frame = () => {
    if (document.getAnimations().some(willEnd) || [...document.images].some(isLoading)) moved();
    const now = performance.now();
    // Frames are counted too: on a busy machine a single one can take the whole quiet time.
    const isAtRest = ++quietFrames > 3 && now - lastMove > ${QUIET_MS};
    if (!isAtRest && now - start < ${PATIENCE_MS}) return requestAnimationFrame(frame);
    observer.disconnect();
    removeEventListener('scroll', moved, true);
    resolve();
  };
  frame();
})`;

/** Waits until nothing fades, slides or scrolls, and the images have loaded. Spinners don't count. */
export async function atRest(page: Page) {
  await page.evaluate(waitForRest);
}
