import { closeEverything } from './openApp';

jest.setTimeout(90_000);
// Other work on a shared machine can hold a browser up for longer than a journey waits.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
afterAll(closeEverything);
