import { createDateTimeString } from '@/foundation/dates';
import type { TimeText } from '@/foundation/records';
import { useClock } from '@/ui/kit/hooks/useClock';

/** "5分钟前" for today, "昨天 20:15" for yesterday, else "3/14 20:15". */
export const useForumTime = (time?: TimeText) =>
  useClock(() => createDateTimeString(time, 'M/D HH:mm', true, true));
