import { recordStandInCall } from './standIn';

const record = (operation: string, details?: unknown) =>
  recordStandInCall('Google Analytics', operation, details);

/** A stand-in that only records its calls. Bind the analytics SDK here. */
export class GoogleAnalyticsTracker {
  constructor(readonly trackerId: string | undefined) {}
  trackEvent(category: string, action: string, extras?: Record<string, unknown>) {
    record('trackEvent', { category, action, extras });
  }
  trackScreenView(name: string) {
    record('trackScreenView', name);
  }
  trackException(message: string, isFatal: boolean) {
    record('trackException', { message, isFatal });
  }
  setUser(userId: string | null) {
    record('setUser', userId);
  }
}

export const googleAnalytics = {
  setDispatchInterval: (seconds: number) => record('setDispatchInterval', seconds),
};
