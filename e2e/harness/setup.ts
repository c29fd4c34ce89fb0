import { closeEverything, closeFailedApps } from './openApp';

// Each step has its own time-out. This one only ends a journey that hangs.
jest.setTimeout(180_000);
afterEach(() => {
  const title = expect.getState().currentTestName ?? '';
  return closeFailedApps(title.replace(/\W+/g, '-').slice(0, 60));
});
afterAll(closeEverything);
