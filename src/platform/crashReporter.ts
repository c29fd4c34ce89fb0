import { recordStandInCall } from './standIn';

type GlobalErrors = {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void;
};

function report(error: unknown, isFatal: boolean) {
  const details =
    error instanceof Error
      ? { message: error.message, stack: error.stack, isFatal }
      : { message: String(error), isFatal };
  recordStandInCall('崩溃报告', 'report', details);
}

/** A stand-in that only keeps the reports: bind the crash reporter's SDK in `report`. */
export const crashReporter = {
  /** From now on uncaught errors are reported, then handled as the platform would. */
  init() {
    const { ErrorUtils } = globalThis as { ErrorUtils?: GlobalErrors };
    if (ErrorUtils) {
      const handleAsBefore = ErrorUtils.getGlobalHandler();
      ErrorUtils.setGlobalHandler((error, isFatal) => {
        report(error, isFatal ?? false);
        handleAsBefore(error, isFatal);
      });
    } else if (typeof window !== 'undefined' && window.addEventListener) {
      window.addEventListener('error', event => report(event.error ?? event.message, true));
      window.addEventListener('unhandledrejection', event => report(event.reason, false));
    }
  },
  report: (error: unknown) => report(error, false),
};
