import { badRequest } from './problem';

export type Fields = Record<string, unknown>;

const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

/** Validates an integer, given as a number or a string. Throws a 400 otherwise. */
export function integer(
  value: unknown,
  name: string,
  low = 0,
  high = Number.MAX_SAFE_INTEGER,
): number {
  const number =
    typeof value === 'number' || typeof value === 'string' ? Number(value) : Number.NaN;
  if (isEmpty(value) || !Number.isSafeInteger(number) || number < low || number > high) {
    throw badRequest(`参数 ${name} 无效`);
  }
  return number;
}

export function optionalInteger(value: unknown, name: string): number | undefined {
  return isEmpty(value) ? undefined : integer(value, name);
}

/** Validates a string's length after trimming it. Throws a 400 otherwise. */
export function text(value: unknown, name: string, { max = 200, min = 1 } = {}): string {
  const trimmed = typeof value === 'number' ? String(value) : value;
  if (typeof trimmed !== 'string') {
    if (min === 0 && isEmpty(value)) return '';
    throw badRequest(`参数 ${name} 无效`);
  }
  const result = trimmed.trim();
  if (result.length < min || result.length > max) throw badRequest(`参数 ${name} 无效`);
  return result;
}

export function record(value: unknown, name: string): Fields {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw badRequest(`参数 ${name} 无效`);
  }
  return value as Fields;
}

export function records(value: unknown, name: string): Fields[] {
  return list(value, name).map(entry => record(entry, name));
}

export function list(value: unknown, name: string, max = 10_000): unknown[] {
  if (!Array.isArray(value) || value.length > max) throw badRequest(`参数 ${name} 无效`);
  return value;
}

/** Parses a comma-separated list of integers from a query. */
export function numbers(value: string | undefined, name: string): number[] {
  if (isEmpty(value)) return [];
  return (value as string).split(',').map(part => integer(part.trim(), name));
}

/** Phone numbers and codes often arrive as numbers, without their leading zeros. */
export const sameDigits = (a: unknown, b: unknown): boolean => {
  const [left, right] = [a, b].map(value => String(value ?? '').replace(/\D/g, ''));
  return left !== '' && right !== '' && Number(left) === Number(right);
};

/** Looks up an untrusted key, ignoring inherited properties such as "constructor". */
export const rowOf = <Row>(table: Record<string, Row>, name: string): Row | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;
