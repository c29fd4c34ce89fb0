import dayjs from 'dayjs';
import * as dates from './dates';

const { createDateTimeString, parseDateTimeCached } = dates;

// This is a Thursday. All times are local.
const now = '2018-05-10T10:00:00';

beforeEach(() => jest.useFakeTimers({ now: new Date(now) }));
afterEach(() => jest.useRealTimers());

describe('createDateTimeString', () => {
  test.each([
    ['2018-05-09T20:05:00', '昨天 20:05'],
    ['2018-05-10T00:00:00', '今天 00:00'],
    ['2018-05-11T09:00:00', '明天 09:00'],
    ['2018-05-08T23:59:00', '5/8 23:59'],
    ['2018-05-24T09:05:00', '5/24 09:05'],
    [dayjs('2018-05-11T09:00:00').unix(), '明天 09:00'],
    ['', ''],
    [0, ''],
    [undefined, ''],
    ['soon', ''],
  ])('%s reads %s', (time, text) => {
    expect(createDateTimeString(time)).toBe(text);
  });

  test.each([
    ['2018-05-10T09:59:30', '刚刚'],
    ['2018-05-10T09:15:00', '45分钟前'],
    ['2018-05-10T07:30:00', '2小时前'],
    ['2018-05-10T15:00:00', '5小时前'],
    ['2018-05-09T23:59:00', '昨天 23:59'],
  ])('%s was %s', (time, text) => {
    expect(createDateTimeString(time, 'M/D HH:mm', true, true)).toBe(text);
  });

  test.each([
    ['2018-05-07T20:05:00', '周一 下午20:05'],
    ['2018-05-07T09:00:00', '5/7 上午09:00'], // three whole days ago
    ['2018-05-09T12:00:00', '昨天 下午12:00'],
  ])('%s with weekday and noon reads %s', (time, text) => {
    expect(createDateTimeString(time, 'M/D HH:mm', true, false, true)).toBe(text);
  });

  test('takes other formats, with and without the friendly words', () => {
    const tomorrow = '2018-05-11T09:00:00';
    expect(createDateTimeString(tomorrow, 'YYYY-MM-DD HH:mm')).toBe('明天 09:00');
    expect(createDateTimeString(tomorrow, 'M月D日 HH:mm', false)).toBe('5月11日 09:00');
  });
});

test('differences count whole units', () => {
  expect(dates.getDayDiff('2018-05-08T10:00:01')).toBe(1);
  expect(dates.getDayDiff('2018-05-09T10:00:01')).toBeUndefined();
  expect(dates.getDayDiff('2018-05-20T10:00:00')).toBeUndefined();
  expect(dates.getHourDiff('2018-05-10T21:59:59')).toBe(11);
  expect(dates.getMinDiff('2018-05-10T09:58:01')).toBe(1);
  expect(dates.isSameDay('2018-05-09T23:00:00', undefined, -1)).toBe(true);
});

test('countdowns hold whole seconds and read as milliseconds', () => {
  const start = '2018-05-10T10:01:30';
  expect(Number(dates.getCountDownToNow(start))).toBe(90_000);
  expect(dates.getCountDownToNow(start)?.minutes()).toBe(1);
  expect(dates.getCountDownToNow(now)).toBeUndefined();
  expect(dates.getCountDownToNow(undefined)).toBeUndefined();
  expect(Number(dates.getCountUpToNow('2018-05-10T09:59:58.400'))).toBe(1000);
  expect(dates.getCountUpToNow(start)).toBeUndefined();
});

test.each([
  [0, '周日'],
  [6, '周六'],
  [7, undefined],
  ['1', ''],
  [undefined, ''],
])('weekday %s is %s', (weekday, word) => {
  expect(dates.getFriendlyWeek(weekday)).toBe(word);
});

test('a missing time gives an empty string and no expiry', () => {
  expect(dates.createDate('2018-05-01T10:00:00')).toBe('5/1');
  expect(dates.createDate(undefined)).toBe('');
  expect(dates.getMonment(undefined)).toBe('');
  expect(dates.getFriendlyNoon()).toBe('');
  expect(dates.checkNotExpired(undefined)).toBeUndefined();
  expect(dates.checkNotExpired('2018-05-10T10:00:01')).toBe(true);
  expect(dates.checkNotExpired(now)).toBe(false);
});

describe('parseDateTimeCached', () => {
  afterEach(() => parseDateTimeCached.updateStorage());

  test('parses an instant once and returns copies', () => {
    const cache = {};
    parseDateTimeCached.updateStorage(cache);
    const text = '2018-05-01T18:00:00+08:00';
    const first = parseDateTimeCached(text);
    const second = parseDateTimeCached(text);
    const sameInstant = parseDateTimeCached('2018-05-01T10:00:00.000Z', undefined, false);

    expect(second).not.toBe(first);
    expect(second.valueOf()).toBe(first.valueOf());
    expect(first.toISOString()).toBe('2018-05-01T10:00:00.000Z');
    expect(cache).toEqual({ [new Date(text).toString()]: sameInstant });
    expect(parseDateTimeCached(text, undefined, false)).toBe(sameInstant);
    expect(parseDateTimeCached(first)).toBe(first);
  });

  test('invalid strings never share a cache entry', () => {
    expect(parseDateTimeCached('25.12.2018', 'DD.MM.YYYY').format('M/D')).toBe('12/25');
    expect(parseDateTimeCached('31.10.2018', 'DD.MM.YYYY').format('M/D')).toBe('10/31');
    expect(parseDateTimeCached('soon').isValid()).toBe(false);
    expect(parseDateTimeCached(undefined).isValid()).toBe(false);
  });

  test('carries the static members of dayjs', () => {
    expect(parseDateTimeCached.unix(0).toISOString()).toBe('1970-01-01T00:00:00.000Z');
    expect(dayjs().cache('2018-05-01T10:00:00').hour()).toBe(10);
  });
});
