import { createDateTimeString, type TimeInput } from '@/foundation/dates';
import { useClock } from '../hooks/useClock';

type Props = { time: TimeInput; format?: string; relativeToday?: boolean };

/** A date and time whose words ("今天") follow the clock. It belongs inside a `Text`. */
export const DateTime = ({ time, format, relativeToday }: Props) =>
  useClock(() => createDateTimeString(time, format, true, relativeToday));
