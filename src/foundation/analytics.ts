import { GoogleAnalyticsTracker } from '@/platform/googleAnalytics';
import { janalytics } from '@/platform/janalytics';
import { IsIOS } from './constants';

type Extras = Record<string, unknown>;

/** Reports to both Google Analytics and JAnalytics. */
export class AnalyticsTracker {
  private readonly gaTracker: GoogleAnalyticsTracker;
  private readonly jaTracker = janalytics;

  constructor(trackerId?: string, appKey?: string) {
    this.gaTracker = new GoogleAnalyticsTracker(trackerId);
    // Android's SDK finds its key in the app's manifest.
    if (IsIOS) this.jaTracker.setup({ appKey });
  }

  trackEvent(category: string, action: string, extras?: Extras) {
    this.gaTracker.trackEvent(category, action, extras);
    this.count(`${category}_${action}`, extras);
  }

  trackScreenView(name: string) {
    this.gaTracker.trackScreenView(name);
    this.jaTracker.startLogPageView({ pageName: name });
    this.jaTracker.stopLogPageView({ pageName: name });
    this.count(`pageView_${name}`);
  }

  trackException(message: string, fatal = false) {
    this.gaTracker.trackException(message, fatal);
    this.count('excption', { message, fatal }); // existing reports use this spelling
  }

  /** Pass null after a sign-out. */
  setUser(userId: string | null) {
    this.gaTracker.setUser(userId);
    this.jaTracker.postEvent({
      type: 'login',
      extra: { userId } as Record<string, string>,
      method: 'mobile app login',
      success: true,
    });
  }

  /** Posts a count event. JAnalytics accepts only string values. */
  private count(id: string, extras: Extras = {}) {
    const given = Object.entries(extras).filter(([, value]) => value != null);
    const extra = Object.fromEntries(given.map(([name, value]) => [name, String(value)]));
    this.jaTracker.postEvent({ type: 'count', id, extra });
  }
}

const trackers = new Map<string | undefined, AnalyticsTracker>();

export const AnalyticsFactory = {
  /** Returns one tracker for each id. A later call's `appKey` is ignored. */
  create(trackerId?: string, appKey?: string): AnalyticsTracker {
    const tracker = trackers.get(trackerId) ?? new AnalyticsTracker(trackerId, appKey);
    trackers.set(trackerId, tracker);
    return tracker;
  },
};
