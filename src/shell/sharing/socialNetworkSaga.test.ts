import { IsAndroid } from '@/foundation/constants';
import { qq } from '@/platform/social/qq';
import { weixin } from '@/platform/social/weixin';
import { captureToDataUri, captureToFile } from '@/platform/viewShot';
import { callSocialNetworkApi, shareAppInvite, shareViewShot } from '@/service/sagaActions';
import { selectErrorInfo, selectSocialNetwork } from '@/service/selectors';
import { setSocialNetworkState } from '@/service/state/outside';
import { startSaga } from '@/service/testing/saga';
import { socialNetworkSaga } from './socialNetworkSaga';
import { SocialNetworkType } from './socialNetworks';

jest.mock('@/platform/viewShot');

const installed = setSocialNetworkState({
  wechat: { installed: true },
  qq: { installed: true },
});

const open = async () => {
  const app = startSaga(socialNetworkSaga);
  await app.play(installed);
  return { ...app, toast: () => app.read(selectErrorInfo).text };
};

const authorise = (more: object = {}) =>
  callSocialNetworkApi({ type: 'wechat', functionName: 'sendAuthRequest', ...more });

afterEach(() => jest.restoreAllMocks());

const answerWith = (answer: () => Promise<unknown>) =>
  jest.spyOn(weixin.operations, 'sendAuthRequest').mockImplementation(answer as never);

test.each([
  ['a result', async () => ({ code: 'c1' }), {}, '', [{ code: 'c1' }]],
  ['an errmsg', async () => ({ errmsg: '版本过低' }), {}, '版本过低', [{ errmsg: '版本过低' }]],
  ['nothing', async () => undefined, {}, '授权失败', []],
  ['nothing, quietly', async () => undefined, { disableErrorInfo: true }, '', []],
  ['an error', async () => Promise.reject(new Error('no')), {}, '授权失败', []],
])('when the WeChat SDK returns %s', async (_, answer, more, toast, results) => {
  const call = answerWith(answer);
  const app = await open();
  const callback = jest.fn();
  await app.play(authorise({ args: ['scope', 'STATE'], onSuccess: { callback }, ...more }));
  expect(call).toHaveBeenCalledWith('scope', 'STATE');
  expect(app.toast()).toBe(toast);
  expect(callback.mock.calls.flat()).toEqual(results);
});

test('a missing app always shows a toast, and is checked again on the next call', async () => {
  const app = startSaga(socialNetworkSaga);
  const isInstalled = jest.spyOn(
    SocialNetworkType.wechat as NonNullable<(typeof SocialNetworkType)['wechat']>,
    'checkAppInstallFn',
  );
  isInstalled.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  answerWith(async () => 'code');
  await app.play(authorise({ disableErrorInfo: true }));
  expect(app.read(selectErrorInfo).text).toBe('没有安装微信');
  await app.play(authorise());
  await app.play(authorise());
  expect(isInstalled).toHaveBeenCalledTimes(2);
  expect(app.read(selectSocialNetwork).wechat.installed).toBe(true);
});

test('only the later of two calls runs its callback', async () => {
  const answers: ((code: string) => void)[] = [];
  answerWith(() => new Promise(resolve => answers.push(resolve)));
  const app = await open();
  const results: string[] = [];
  const call = (name: string) => authorise({ onSuccess: { callback: () => results.push(name) } });
  await app.play(call('first'), call('second'));
  for (const answer of answers) answer('code');
  await app.play();
  expect(results).toEqual(['second']);
});

test('a picture goes to QQ as a file, and to the chat without an SDK', async () => {
  jest.mocked(captureToFile).mockResolvedValue('/tmp/a.png');
  jest.mocked(captureToDataUri).mockResolvedValue('data:image/png;base64,AA');
  const share = jest.spyOn(qq.operations, 'shareToQQ').mockResolvedValue({ isShared: true });
  const app = await open();
  const request = { functionName: 'shareToQQ', viewRef: {}, disableErrorInfo: true };
  await app.play(shareViewShot({ ...request, type: 'qq' }));
  expect(share).toHaveBeenCalledWith(
    expect.objectContaining({ imageUrl: IsAndroid ? '/tmp/a.png' : 'file:///tmp/a.png' }),
  );
  const post = jest.fn();
  await app.play(shareViewShot({ ...request, type: 'chatRoom', onSuccess: post as never }));
  expect(post).toHaveBeenCalledWith('data:image/png;base64,AA');
  expect(share).toHaveBeenCalledTimes(1);

  jest.mocked(captureToFile).mockRejectedValue(new Error('not mounted'));
  await app.play(shareViewShot({ ...request, type: 'qq' }));
  expect(app.toast()).toBe('分享失败');
});

test('a share without an operation, or to an unsupported target, does nothing', async () => {
  const app = await open();
  const invite = { inviteCode: 'AB12', functionName: '' };
  expect(await app.play(shareAppInvite({ ...invite, type: 'wechat' }))).toEqual([]);
  expect(await app.play(shareAppInvite({ ...invite, type: 'alipay', functionName: 'x' }))).toEqual(
    [],
  );
});
