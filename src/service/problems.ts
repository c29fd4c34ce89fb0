import { getConfig } from '@/foundation/config';

/**
 * Reports an unhandled error to analytics. Only the message is sent, because request results and
 * options hold tokens and user input.
 */
export function reportProblem(error: unknown) {
  const message = String((error as Error | undefined)?.message ?? 'Unknown error');
  getConfig()?.analyticsTracker?.trackException(message, false);
}
