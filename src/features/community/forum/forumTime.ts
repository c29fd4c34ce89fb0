import { createDateTimeString } from '@/foundation/dates';
import type { TimeText } from '@/foundation/records';

/** "5分钟前" for today, "昨天 20:15" for yesterday, else "3/14 20:15". */
export const formatForumTime = (time?: TimeText) =>
  createDateTimeString(time, 'M/D HH:mm', true, true);
