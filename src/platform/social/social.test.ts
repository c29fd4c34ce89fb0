import type { AppStateName } from '../appState';
import { alipay } from './alipay';
import { AlipayResult } from './types';
import { weixin } from './weixin';

const mockWechat = {
  NativeWechatShareScene: { WXSceneSession: 0, WXSceneTimeline: 1 },
  registerApp: jest.fn(),
  isWechatInstalled: jest.fn(),
  sendAuthRequest: jest.fn(),
  requestPayment: jest.fn(),
  shareWebpage: jest.fn(),
  shareImage: jest.fn(),
};
const mockAlipay = jest.fn();
const mockListeners = new Set<(state: AppStateName) => void>();

jest.mock('../sdks', () => ({
  // The adapter loads the SDK before this file's constants are initialised, hence the proxy.
  loadWechat: () => new Proxy({}, { get: (_, name) => Reflect.get(mockWechat, name) }),
  loadAlipay: () => ({ alipay: mockAlipay }),
}));
jest.mock('../appState', () => ({
  onAppStateChange(listener: (state: AppStateName) => void) {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const never = () => new Promise(() => {});
const gives = (result: unknown) => async () => result;
const refuses = (code: number) => () => Promise.reject(new Error(`[Native Wechat]: (${code}) `));

/** Simulates ten minutes in the other app, with the result arriving after the return. */
const afterTrip = (result: () => Promise<unknown>) => async () => {
  for (const [state, ms] of [
    ['background', 500],
    ['active', 600_000],
  ] as const) {
    await new Promise(resolve => setTimeout(resolve, ms));
    for (const listener of mockListeners) listener(state);
  }
  await new Promise(resolve => setTimeout(resolve, 500));
  return result();
};

async function outcomeOf(work: Promise<unknown>) {
  const outcome = work.catch(() => 'rejected');
  await jest.runAllTimersAsync();
  expect(mockListeners.size).toBe(0);
  return outcome;
}

const { operations } = weixin;
const answers =
  (stateFor: (sent: string) => string) =>
  ({ state }: { state: string }) =>
    afterTrip(gives({ data: { code: 'c', state: stateFor(state) } }))();
const order = { partnerId: '1', prepayId: 'p', nonceStr: 'n', timeStamp: 1700000000, sign: 's' };

test.each([
  ['done', afterTrip(gives({ errorCode: 0 })), { outcome: 'paid' }],
  ['cancelled', afterTrip(refuses(-2)), -2],
  ['failed', refuses(-1), { outcome: 'failed' }],
  ['never sent', never, { outcome: 'unknown' }],
  ['walked away from', afterTrip(never), { outcome: 'unknown' }],
])('a WeChat payment that is %s', async (_, result, expected) => {
  mockWechat.requestPayment.mockImplementation(result);
  expect(await outcomeOf(operations.pay(order))).toEqual(expected);
  expect(mockWechat.requestPayment).toHaveBeenCalledWith({ ...order, timeStamp: '1700000000' });
});

test.each([
  ['done', answers(state => state), { code: 'c', state: 'STATE' }],
  ['answered by another app', answers(() => 'STATE'), undefined],
  ['cancelled', refuses(-2), undefined],
  ['failed', refuses(-4), 'rejected'],
  ['walked away from', afterTrip(never), undefined],
])('a WeChat sign-in that is %s', async (_, result, expected) => {
  mockWechat.sendAuthRequest.mockImplementation(result);
  expect(await outcomeOf(operations.sendAuthRequest('scope', 'STATE'))).toEqual(expected);
});

test('after a double tap the response to the first request signs in', async () => {
  mockWechat.sendAuthRequest.mockImplementationOnce(never).mockImplementationOnce(() => {
    const [[first]] = mockWechat.sendAuthRequest.mock.calls;
    return answers(() => first.state)(first);
  });
  operations.sendAuthRequest('scope', 'STATE');
  const second = operations.sendAuthRequest('scope', 'STATE');
  expect(await outcomeOf(second)).toEqual({ code: 'c', state: 'STATE' });
});

test.each([
  ['taken', gives({ success: true }), { isShared: true }],
  ['refused', gives({ success: false }), undefined],
  ['never answered', never, undefined],
])('a picture for WeChat that is %s', async (_, result, expected) => {
  mockWechat.shareImage.mockImplementation(result);
  const share = operations.shareToTimeline({ type: 'imageFile', imageUrl: 'file:///a.jpg' });
  expect(await outcomeOf(share)).toEqual(expected);
  expect(mockWechat.shareImage).toHaveBeenCalledWith({ src: 'file:///a.jpg', scene: 1 });
});

test('a link whose cover is missing is shared without it', async () => {
  mockWechat.shareWebpage.mockImplementation(async ({ coverUrl }) => ({ success: !coverUrl }));
  const link = { webpageUrl: 'https://a.example', thumbImage: 'https://a.example/gone.png' };
  expect(await operations.shareToSession({ type: 'news', ...link })).toEqual({ isShared: true });
  expect(mockWechat.shareWebpage).toHaveBeenCalledTimes(2);
});

test('a long title and description are cut to what WeChat takes, never inside a character', async () => {
  mockWechat.shareWebpage.mockImplementation(gives({ success: true }));
  const texts = { title: `a${'🏀'.repeat(200)}`, description: '字'.repeat(400) };
  await operations.shareToSession({ type: 'news', webpageUrl: 'https://a.example', ...texts });
  expect(mockWechat.shareWebpage).toHaveBeenCalledWith(
    expect.objectContaining({ title: `a${'🏀'.repeat(127)}`, description: '字'.repeat(341) }),
  );
});

test.each([
  ['yes', gives({ success: true }), true],
  ['no', gives({ success: false }), false],
  ['nothing', never, false],
])('the install check waits for the registration, and WeChat says %s', async (_, result, is) => {
  mockWechat.registerApp.mockImplementation(() => new Promise(done => setTimeout(done, 100)));
  mockWechat.isWechatInstalled.mockImplementation(result);
  weixin.registerApp('wx1');
  const check = weixin.isInstalled();
  await jest.advanceTimersByTimeAsync(99);
  expect(mockWechat.isWechatInstalled).not.toHaveBeenCalled();
  expect(await outcomeOf(check)).toBe(is);
});

test.each([
  ['done', afterTrip(gives({ resultStatus: '9000' })), AlipayResult.Paid],
  ['cancelled', gives({ resultStatus: '6001' }), AlipayResult.Cancelled],
  ['still processed', gives({ resultStatus: '8000' }), AlipayResult.Unknown],
  ['of unknown end', gives({ resultStatus: '6004' }), AlipayResult.Unknown],
  ['failed', gives({ resultStatus: '4000' }), AlipayResult.Failed],
  ['rejected', refuses(1), AlipayResult.Failed],
  ['never answered', afterTrip(never), AlipayResult.Unknown],
])('an Alipay payment that is %s', async (_, result, expected) => {
  mockAlipay.mockImplementation(result);
  expect(await outcomeOf(alipay.operations.payAndroid('order'))).toBe(expected);
});
