import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';

dayjs.extend(customParseFormat);
dayjs.extend(duration);

/** A number is a Unix time in whole seconds wherever a time is shown. */
export type TimeInput = number | string | Date | Dayjs | null | undefined;

type DateCache = Record<string, Dayjs>;

type Parser = typeof dayjs & {
  (value: TimeInput, format?: string, copy?: boolean): Dayjs;
  /** Reads through the given cache from now on, through the built-in one without any. */
  updateStorage(cache?: DateCache): Parser;
};

declare module 'dayjs' {
  interface Dayjs {
    /** `parseDateTimeCached`, at hand on every date. */
    cache: typeof parseDateTimeCached;
  }
}

const SERVER_FORMAT = 'YYYY-MM-DDTHH:mm:ssZ';

const builtInCache: DateCache = Object.create(null);
let cache = builtInCache;

// Making a key costs more than all the rest, so the keys of known values are kept. The phone's
// time zone is part of a key: they hold until it changes.
const knownKeys = new Map<string | number, string>();
const someInstant = new Date();
let zoneOfKnownKeys = someInstant.getTimezoneOffset();

/** The local date text of the instant, so one entry serves all texts for the same second. */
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
  // All unreadable texts would share one key, and so one date.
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

/** The library's own way reads the whole date once more. */
const copyOf = (date: Dayjs): Dayjs => Object.assign(Object.create(dayjs.prototype), date);

/**
 * Reads a server time, each instant once. Stands in for the date library's own entry point too.
 * Whoever takes the kept date itself (`copy` false) must leave it as it is.
 */
export const parseDateTimeCached: Parser = Object.assign(read, dayjs, {
  updateStorage(given?: DateCache) {
    cache = given ?? builtInCache;
    return parseDateTimeCached;
  },
}) as Parser;

dayjs.prototype.cache = parseDateTimeCached;
