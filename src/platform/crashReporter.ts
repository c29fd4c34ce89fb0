import { buildSettings } from './buildSettings';
import { loadCrashReports } from './sdks';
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

/** Reports to Sentry. Without Sentry a stand-in only records the reports. */
export const crashReporter = {
  /** Installs a handler that reports uncaught errors and then passes them to the previous one. */
  init() {
    const sdk = loadCrashReports();
    // Sentry hooks the global handler itself; a second hook would report every crash twice. Its
    // breadcrumbs hold the addresses of requests, and those hold phone numbers and SMS codes.
    if (sdk) return sdk.init({ dsn: buildSettings.SENTRY_DSN, maxBreadcrumbs: 0 });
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
  report(error: unknown) {
    const sdk = loadCrashReports();
    if (sdk) sdk.captureException(error);
    else report(error, false);
  },
};
