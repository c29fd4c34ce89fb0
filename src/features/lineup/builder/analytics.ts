import { AnalyticsInstance } from '@/foundation/startup';

/** Tracks a successful entry, with the number of random fills that preceded it. */
export function trackEntry(page: string, randomPresses: number) {
  if (!randomPresses) AnalyticsInstance.trackEvent(page, 'joinContestWithoutRandom');
  else {
    const label = 'randomTimePressed';
    AnalyticsInstance.trackEvent(page, 'joinContestWithRandom', { label, value: randomPresses });
  }
}
