import { type Loose, openServices, type Services } from './testing/client';

let services: Services;

beforeEach(async () => {
  services = await openServices();
});
afterEach(() => services.close());

const LOGIN = '/auth/api/login';
const phone = '13612345678';
const sendCode = () => services.asService('POST', `/auth/api/phone/${phone}/smsCodes`);

test('a phone signs up once with its code, later it signs in', async () => {
  const withCode = { phone: Number(phone), vcode: 123456 };
  expect((await services.asService('POST', LOGIN, withCode)).status).toBe(400);
  await sendCode();
  expect((await services.asService('POST', LOGIN, { ...withCode, vcode: 1 })).status).toBe(400);
  // The code stays valid for an unknown phone, so that it can register next.
  expect((await services.asService('POST', LOGIN, withCode)).status).toBe(404);
  const registered = await services.asService('POST', '/auth/api/register', withCode);
  expect(registered.body).toMatchObject({ current_point: 100, current_promotion_point: 50 });
  expect((await services.asService('POST', LOGIN, withCode)).status).toBe(400);
  await sendCode();
  expect((await services.asService('POST', '/auth/api/register', withCode)).status).toBe(409);
  expect((await services.asService('POST', LOGIN, withCode)).status).toBe(200);
});

test('social accounts are told apart: known, without a phone, new', async () => {
  const signIn = (code: string) => services.asService('POST', LOGIN, { type: 1, code });
  expect((await signIn('wechat-known')).status).toBe(200);
  expect(await signIn('wechat-no-phone')).toMatchObject({ status: 403, body: { code: 18 } });
  expect((await signIn('wechat-new')).status).toBe(404);

  await sendCode();
  const bound = await services.asService('PATCH', '/auth/api/phones/bind', {
    phone,
    vcode: '123456',
    type: 1,
    code: 'wechat-no-phone',
  });
  expect(bound.status).toBe(200);
  expect((await signIn('wechat-no-phone')).status).toBe(200);
});

test('tokens expire, and are refreshed once for each refresh token', async () => {
  const tokens = await services.control.tokensOf('13800138000');
  const info = (token: string) => services.send('GET', '/auth/api/signedin/users', { token });
  const refresh = (refreshToken = tokens.refresh_token) =>
    services.send('POST', '/auth/api/oauth/token', {
      body: `grant_type=refresh_token&assertion=x&refresh_token=${refreshToken}`,
    });
  expect((await info(tokens.id_token)).status).toBe(200);
  await services.control.expireTokens('user');
  expect((await info(tokens.id_token)).status).toBe(401);
  const renewed = await refresh();
  expect((await info(renewed.body.id_token)).status).toBe(200);
  expect((await refresh()).status).toBe(401);
  await services.control.setTokens({ refuseRefresh: true });
  expect((await refresh(renewed.body.refresh_token)).status).toBe(401);
});

test('rewards come once: every day, and for the friend who sent the invitation', async () => {
  const user = await services.signUp(phone);
  const signIn = () => user.call('PATCH', '/auth/api/users/signin');
  const first = await Promise.all([signIn(), signIn(), signIn()]);
  expect(first.filter(({ body }) => body.hasDailySignin)).toHaveLength(1);
  expect((await user.info()).currentPoint).toBe(105);
  await services.control.skipMinutes(24 * 60);
  expect((await signIn()).body).toMatchObject({ hasDailySignin: true, awardedPoint: 5 });

  const friend = await services.signUp('13712345678');
  const { inviteCode } = await friend.info();
  const claim = (code?: string) =>
    user.call('POST', '/auth/api/inviteCodes/app', { inviteCode: code });
  expect((await claim((await user.info()).inviteCode)).status).toBe(400);
  const claims = await Promise.all([claim(inviteCode), claim(inviteCode)]);
  expect(claims.map(({ status }) => status).sort()).toEqual([200, 400]);
  expect((await friend.info()).currentPoint).toBe(105);
  const ledger = await user.call('GET', '/auth/api/userPointLogs/search?pageNo=1&pageSize=50');
  const sum = ledger.body.reduce((total: number, entry: Loose) => total + entry.deltaPoint, 0);
  const { currentPoint = 0, currentPromotionPoint = 0 } = await user.info();
  expect(sum).toBe(currentPoint + currentPromotionPoint);
});

test('requests after a sign-out or without a token are rejected', async () => {
  const user = await services.signUp(phone);
  expect((await user.call('PATCH', '/auth/api/logout')).status).toBe(200);
  expect((await user.call('GET', '/auth/api/signedin/users')).status).toBe(401);
  expect((await services.asService('GET', '/auth/api/signedin/users')).status).toBe(401);
  expect((await services.send('GET', '/fantasy/api/v0/lottos/search')).status).toBe(401);
});
