/**
 * An error response, sent as `{ code, message }`. Any other exception is a bug and becomes a 500.
 */
export class Problem extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly code: number = status,
    readonly extra: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

/** Error codes that the app reacts to, for example by opening the recharge screen. */
export const Codes = {
  ThirdPartyAccountWithoutPhone: 18,
  NotEnoughFunds: 303,
  OrderRefused: 615,
  GuessGameChanged: 706,
  NoLineupForLotto: 952,
} as const;

export const badRequest = (message: string, code?: number) => new Problem(400, message, code);
export const notFound = (message = '内容不存在') => new Problem(404, message);
export const forbidden = (message = '没有权限') => new Problem(403, message);
export const unauthorized = (message = '登录已失效') => new Problem(401, message);
export const notEnoughFunds = (message = '余额不足，请先充值') =>
  new Problem(400, message, Codes.NotEnoughFunds);

/** Returns the value, or throws a 404 if it is missing. */
export function found<T>(value: T | undefined | null, message?: string): T {
  if (value == null) throw notFound(message);
  return value;
}
