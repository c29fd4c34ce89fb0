import type { Page } from 'playwright-core';

type Fiber = {
  tag: number;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};

declare const renders: { count: number };

/** Runs in the page, as the hook that React calls for its developer tools, in production too. */
function listenToCommits() {
  // React's tags of function, class, forwardRef and plain memo components.
  const COMPONENTS = [0, 1, 11, 15];
  const PERFORMED_WORK = 1;
  const renders = { count: 0 };
  const visit = (fiber: Fiber) => {
    if (COMPONENTS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) renders.count += 1;
    // A subtree that React skipped still has the flags of an earlier render.
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  };
  const hook = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_id: number, root: { current: Fiber }) => visit(root.current),
  };
  Object.assign(globalThis, { renders, __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
}

/** Reloads the page. The returned function counts the components that render during `run`. */
export async function watchRenders(page: Page) {
  await page.addInitScript(listenToCommits);
  await page.reload();
  const read = () => page.evaluate(() => renders.count);
  return async (run: () => Promise<unknown>) => {
    const before = await read();
    await run();
    const count = (await read()) - before;
    if (!count) throw new Error('React reported no render.');
    return count;
  };
}
