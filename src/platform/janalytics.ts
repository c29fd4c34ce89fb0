import { recordStandInCall } from './standIn';

type JAnalyticsEvent = {
  type: 'count' | 'login';
  id?: string;
  extra: Record<string, string>;
  method?: string;
  success?: boolean;
};

const record = (operation: string, details?: unknown) =>
  recordStandInCall('JAnalytics', operation, details);

/** A stand-in that only records its calls. Bind the analytics SDK here. */
export const janalytics = {
  setup: (options: { appKey: string | undefined }) => record('setup', options),
  postEvent: (event: JAnalyticsEvent) => record('postEvent', event),
  startLogPageView: (page: { pageName: string }) => record('startLogPageView', page),
  stopLogPageView: (page: { pageName: string }) => record('stopLogPageView', page),
};
