import { getConfig } from '@/foundation/config';

/**
 * Tells the analytics of an error that nobody waits for, in the error's own words and nothing more:
 * results and options of a request hold tokens and what the user typed.
 */
export function reportProblem(error: unknown) {
  const message = String((error as Error | undefined)?.message ?? 'Unknown error');
  getConfig()?.analyticsTracker?.trackException(message, false);
}
