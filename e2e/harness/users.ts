import type { PointEventType } from '@/foundation/codes/commerce';
import type { PointLogDto, UserInfoDto } from '@/foundation/records';
import type { OpenedApp } from './openApp';

type Services = Pick<OpenedApp, 'sandbox' | 'control'>;

async function readAs<Reply>({ sandbox, control }: Services, phone: string, path: string) {
  const { id_token } = await control.tokensOf(phone);
  const headers = { authorization: `Bearer ${id_token}` };
  const reply: Reply = await (await fetch(`${sandbox.url}/auth/api${path}`, { headers })).json();
  return reply;
}

export const readUser = (app: Services, phone: string) =>
  readAs<UserInfoDto>(app, phone, '/signedin/users');

/** Tickets and coupons together. */
export async function readBalance(app: Services, phone: string) {
  const { currentPoint = 0, currentPromotionPoint = 0 } = await readUser(app, phone);
  return currentPoint + currentPromotionPoint;
}

/** The amounts of the user's ledger entries of these types, newest first. */
export async function readLedger(app: Services, phone: string, types: PointEventType[]) {
  const path = `/userPointLogs/search?pageNo=1&pageSize=200&types=${types}`;
  return (await readAs<PointLogDto[]>(app, phone, path)).map(({ deltaPoint = 0 }) => deltaPoint);
}
