import dayjs, { type Dayjs } from 'dayjs';
import type { Duration } from 'dayjs/plugin/duration';
import { parseDateTimeCached, type TimeInput } from './dateParser';

export { parseDateTimeCached, type TimeInput } from './dateParser';

const WEEKDAYS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

/** A date or an ISO string. */
type Moment = Dayjs | string;

const toDate = (time: TimeInput): Dayjs =>
  typeof time === 'number' ? dayjs.unix(time) : parseDateTimeCached(time, undefined, false);

/** The Chinese name of a weekday; Sunday is 0. */
export const getFriendlyWeek = (weekday: unknown): string | undefined =>
  typeof weekday === 'number' ? WEEKDAYS[weekday] : '';

export function getFriendlyNoon(time?: Dayjs | null): string {
  if (!time) return '';
  return time.hour() >= 12 ? '下午' : '上午';
}

const read = (time: Moment): Dayjs => (dayjs.isDayjs(time) ? time : dayjs(time));

/** Whether the time is on the reference's calendar day, shifted by some days. */
export function isSameDay(time: Moment, reference: Moment = dayjs(), dayOffset = 0): boolean {
  const date = read(time);
  const day = dayOffset ? read(reference).add(dayOffset, 'day') : read(reference);
  return date.date() === day.date() && date.month() === day.month() && date.year() === day.year();
}

/** The whole days that have passed since the time, if any. */
export function getDayDiff(time: Moment, reference: Moment = dayjs()): number | undefined {
  const days = read(reference).diff(time, 'day');
  return days > 0 ? days : undefined;
}

export const getMinDiff = (time: Moment, reference: Moment = dayjs()): number =>
  Math.abs(read(reference).diff(time, 'minute'));

export const getHourDiff = (time: Moment, reference: Moment = dayjs()): number =>
  Math.abs(read(reference).diff(time, 'hour'));

function getRelativeTime(time: Dayjs, now: Dayjs): string {
  const hours = getHourDiff(time, now);
  if (hours > 0) return `${hours}小时前`;
  const minutes = getMinDiff(time, now);
  return minutes > 0 ? `${minutes}分钟前` : '刚刚';
}

/**
 * Formats a time. `format` is a date part, a space and a time part.
 *
 * @param friendly shows a word such as "昨天" instead of the date, where one applies
 * @param relativeToday shows a time of today as how long ago it was
 * @param weekAndNoon shows the weekday for earlier this week, and "上午" or "下午" before the time
 */
export function createDateTimeString(
  time: TimeInput,
  format = 'M/D HH:mm',
  friendly = true,
  relativeToday = false,
  weekAndNoon = false,
): string {
  if (!time) return '';
  const date = toDate(time);
  if (!date.isValid()) return '';
  const now = dayjs();
  const [dateFormat, timeFormat] = format.split(' ');
  const clock = weekAndNoon
    ? getFriendlyNoon(date) + date.format(timeFormat)
    : date.format(timeFormat);

  if (friendly && relativeToday && isSameDay(date, now)) return getRelativeTime(date, now);
  const day = (friendly && getDayWord(date, now, weekAndNoon)) || date.format(dateFormat);
  return `${day} ${clock}`;
}

function getDayWord(date: Dayjs, now: Dayjs, withWeekday: boolean): string | undefined {
  if (isSameDay(date, now, -1)) return '昨天';
  if (isSameDay(date, now)) return '今天';
  if (withWeekday) {
    const daysSinceMonday = (now.day() + 6) % 7;
    const daysPassed = getDayDiff(date, now) ?? daysSinceMonday;
    if (daysPassed < daysSinceMonday) return getFriendlyWeek(date.day());
  }
  return isSameDay(date, now, 1) ? '明天' : undefined;
}

/**
 * The duration in whole seconds, if `later` is after `earlier`. Its numeric value is in
 * milliseconds.
 */
export function getDifference(later: TimeInput, earlier: TimeInput): Duration | undefined {
  const milliseconds = toDate(later).diff(toDate(earlier));
  return milliseconds > 0 ? dayjs.duration(Math.trunc(milliseconds / 1000), 'seconds') : undefined;
}

/** The time left until a time in the future. */
export const getCountDownToNow = (time: TimeInput): Duration | undefined =>
  getDifference(time, dayjs());

/** The time since a time in the past. */
export const getCountUpToNow = (time: TimeInput): Duration | undefined =>
  getDifference(dayjs(), time);

export const getMonment = (time: TimeInput): Dayjs | '' => (time ? toDate(time).clone() : '');

export function createDate(time: TimeInput, format = 'M/D'): string {
  const date = toDate(time || null);
  return date.isValid() ? date.format(format) : '';
}

export const checkNotExpired = (time: TimeInput): boolean | undefined =>
  time ? dayjs().isBefore(toDate(time)) : undefined;
