import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';

dayjs.extend(customParseFormat);
dayjs.extend(duration);

/** The formatting functions read a number as Unix time in seconds. */
export type TimeInput = number | string | Date | Dayjs | null | undefined;

type DateCache = Record<string, Dayjs>;

type Parser = typeof dayjs & {
  (value: TimeInput, format?: string, copy?: boolean): Dayjs;
  /** Switches to the given cache, or back to the built-in one without an argument. */
  updateStorage(cache?: DateCache): Parser;
};

declare module 'dayjs' {
  interface Dayjs {
    /** `parseDateTimeCached`, available on every date. */
    cache: typeof parseDateTimeCached;
  }
}

const SERVER_FORMAT = 'YYYY-MM-DDTHH:mm:ssZ';

const builtInCache: DateCache = Object.create(null);
let cache = builtInCache;

// Building a key is the slowest step, so keys are cached too. A key includes the time zone, so this
// cache is cleared when the zone changes.
const knownKeys = new Map<string | number, string>();
const someInstant = new Date();
let zoneOfKnownKeys = someInstant.getTimezoneOffset();

/**
 * The key is the instant's local date string, so all strings for the same second share one entry.
 */
function keyOf(value: TimeInput): string | undefined {
  if (typeof value !== 'string' && typeof value !== 'number') {
    return value instanceof Date && isReadable(value) ? value.toString() : undefined;
  }
  const zone = someInstant.getTimezoneOffset();
  if (zone !== zoneOfKnownKeys) {
    knownKeys.clear();
    zoneOfKnownKeys = zone;
  }
  const known = knownKeys.get(value);
  if (known) return known;
  const date = new Date(value);
  // Invalid dates aren't cached, because they would all share one key.
  if (!isReadable(date)) return undefined;
  const key = date.toString();
  knownKeys.set(value, key);
  return key;
}

const isReadable = (date: Date) => !Number.isNaN(date.getTime());

function parse(value: TimeInput, format: string): Dayjs {
  if (typeof value !== 'string') return dayjs(value ?? null);
  const plain = format === SERVER_FORMAT ? dayjs(value) : undefined;
  return plain?.isValid() ? plain : dayjs(value, format);
}

function read(value: TimeInput, format = SERVER_FORMAT, copy = true): Dayjs {
  if (dayjs.isDayjs(value)) return value;
  const key = keyOf(value);
  if (key === undefined) return parse(value, format);
  const date = cache[key] ?? parse(value, format);
  cache[key] = date;
  return copy ? copyOf(date) : date;
}

/** A shallow copy. The library's `clone()` would parse the date again. */
const copyOf = (date: Dayjs): Dayjs => Object.assign(Object.create(dayjs.prototype), date);

/**
 * Parses a server time, once for each instant. It also carries the static members of `dayjs`. With
 * `copy` false it returns the cached object itself, which the caller must not mutate.
 */
export const parseDateTimeCached: Parser = Object.assign(read, dayjs, {
  updateStorage(given?: DateCache) {
    cache = given ?? builtInCache;
    return parseDateTimeCached;
  },
}) as Parser;

dayjs.prototype.cache = parseDateTimeCached;
