import { AnalyticsInstance } from '@/foundation/startup';

/** Records a paid entry, and how often the user had the lineup filled at random. */
export function trackEntry(page: string, randomPresses: number) {
  if (!randomPresses) AnalyticsInstance.trackEvent(page, 'joinContestWithoutRandom');
  else {
    const label = 'randomTimePressed';
    AnalyticsInstance.trackEvent(page, 'joinContestWithRandom', { label, value: randomPresses });
  }
}
