import type { SagaIterator } from 'redux-saga';
import { call, put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { SocialPlatform } from '@/foundation/codes/account';
import { IsAndroid } from '@/foundation/constants';
import { toArgumentList } from '@/foundation/helpers';
import type { AppConfig } from '@/foundation/records';
import type { SocialAdapter } from '@/platform/social/types';
import { captureToDataUri, captureToFile, type PictureOptions } from '@/platform/viewShot';
import { reportProblem } from '@/service/problems';
import {
  callSocialNetworkApi,
  type SocialApiCall,
  shareAppInvite,
  shareGeneralLink,
  shareViewShot,
  shareWebAppLink,
} from '@/service/sagaActions';
import { guarded } from '@/service/sagas/guarded';
import { selectAppConfig, selectSocialNetwork } from '@/service/selectors';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { setSocialNetworkState } from '@/service/state/outside';
import { buildShareLinkArgs, buildSnapshotShareArgs } from './shareArgs';
import { buildInviteShareArgs, buildWebAppShareArgs } from './sharedLinks';
import { SocialNetworkType } from './socialNetworks';

type Flag = 'installed' | 'supportsApi';
type Known = Record<string, { [flag in Flag]?: boolean } | undefined>;

const checks = {
  installed: 'checkAppInstallFn',
  supportsApi: 'checkAppVersionSupportsApi',
} as const;

/** Only a positive result is cached: a missing app may be installed while this one runs. */
function* checkApp(platform: string, flag: Flag): SagaIterator<boolean> {
  const network = SocialNetworkType[platform];
  if (!network) return false;
  const known: Known = yield select(selectSocialNetwork);
  if (known[platform]?.[flag]) return true;
  const isAvailable: boolean = yield call(network[checks[flag]]);
  if (isAvailable) yield put(setSocialNetworkState({ [platform]: { [flag]: true } }));
  return isAvailable;
}

export const checkAppInstalled = (platform: string) => checkApp(platform, 'installed');
export const checkAppSupportsApi = (platform: string) => checkApp(platform, 'supportsApi');

/** Returns undefined when the SDK fails or the user cancels. */
async function invokeSocialNetworkSdk(sdk: SocialAdapter, functionName: string, args: unknown) {
  try {
    return await sdk.operations[functionName](...(toArgumentList(args) as never[]));
  } catch (error) {
    reportProblem(error);
    return undefined;
  }
}

type Outcome = unknown;

/**
 * Calls one SDK operation. Returns its result, a record with `errmsg`, or undefined. The sign-in
 * and payment sagas call this directly to wait for the outcome.
 */
export function* callSocialNetworkSDKSaga({
  payload,
}: {
  payload: SocialApiCall;
}): SagaIterator<Outcome> {
  const { type, functionName, args, onSuccess, disableErrorInfo } = payload;
  const network = SocialNetworkType[type];
  if (!network) return undefined;

  let outcome: Outcome;
  const isInstalled: boolean = yield call(checkAppInstalled, type);
  if (!isInstalled) outcome = { errmsg: `没有安装${network.nameZhCn}` };
  else {
    outcome = yield call(invokeSocialNetworkSdk, network.module, functionName, args);
    if (outcome) onSuccess?.callback?.(outcome as never);
    else if (disableErrorInfo || functionName === 'openWXApp') return undefined;
    else outcome = { errmsg: '授权失败' };
  }
  const { errmsg } = outcome as { errmsg?: unknown };
  if (errmsg) yield put(toggleErrorInfo({ visible: true, text: errmsg }));
  return outcome;
}

type ShareRequest = Omit<SocialApiCall, 'args'>;

/** Does nothing without `args` (an unsupported target) or without an operation name. */
function* share(request: ShareRequest, args: object | undefined): SagaIterator<void> {
  if (!args || !request.functionName) return;
  const { type, functionName, onSuccess, disableErrorInfo } = request;
  const payload = { type, functionName, args, onSuccess, disableErrorInfo };
  yield call(callSocialNetworkSDKSaga, { payload });
}

type Options = PictureOptions & { result?: 'data-uri' };

/** Takes a snapshot of a mounted view, as a temporary file or a data URI. */
export function generateImage(view: unknown, { result, ...options }: Options = {}) {
  const defaults: PictureOptions = IsAndroid ? { format: 'jpg', quality: 0.8 } : { format: 'png' };
  const capture = result === 'data-uri' ? captureToDataUri : captureToFile;
  return capture(view as Parameters<typeof capture>[0], { ...defaults, ...options });
}

function* tryGenerateImage(view: unknown, options?: Options): SagaIterator<string | undefined> {
  try {
    return yield call(generateImage, view, options);
  } catch (error) {
    reportProblem(error);
    yield put(toggleErrorInfo({ visible: true, text: '分享失败' }));
    return undefined;
  }
}

/**
 * QQ on Android needs a bare path, the others a file URL. In a browser the snapshot is a data URI.
 */
function filePathFor(target: string, path: string): string {
  if (path.startsWith('data:')) return path;
  if (target === SocialPlatform.QQ && IsAndroid) return path.replace(/^file:\/\//, '');
  return path.includes('file://') ? path : `file://${path}`;
}

type Action<Creator extends (payload: never) => unknown> = ReturnType<Creator>;

function* shareViewShotSaga({ payload }: Action<typeof shareViewShot>): SagaIterator<void> {
  const { type, viewRef, onSuccess } = payload;
  if (type === 'chatRoom') {
    const picture: string | undefined = yield call(tryGenerateImage, viewRef, {
      result: 'data-uri',
    });
    // The chat room needs no SDK: the caller posts the picture.
    if (picture && typeof onSuccess === 'function') (onSuccess as (uri: string) => void)(picture);
    return;
  }
  const path: string | undefined = yield call(tryGenerateImage, viewRef);
  if (path) yield call(share, payload, buildSnapshotShareArgs(type, filePathFor(type, path)));
}

function* shareAppInviteSaga({ payload }: Action<typeof shareAppInvite>): SagaIterator<void> {
  yield call(share, payload, buildInviteShareArgs(payload.type, payload.inviteCode));
}

function* shareGeneralLinkSaga({ payload }: Action<typeof shareGeneralLink>): SagaIterator<void> {
  const config: AppConfig | undefined = yield select(selectAppConfig);
  const imageUrl = payload.imageUrl || config?.general?.shareDefaultAppIconUrl;
  yield call(share, payload, buildShareLinkArgs(payload.type, { ...payload, imageUrl }));
}

function* shareWebAppLinkSaga({ payload }: Action<typeof shareWebAppLink>): SagaIterator<void> {
  yield call(share, payload, buildWebAppShareArgs(payload));
}

/** Handles every call to the WeChat, QQ, Weibo and Alipay SDKs. */
export function* socialNetworkSaga(): SagaIterator<void> {
  yield takeLatest(callSocialNetworkApi, guarded(callSocialNetworkSDKSaga));
  yield takeEvery(shareViewShot, guarded(shareViewShotSaga));
  yield takeEvery(shareAppInvite, guarded(shareAppInviteSaga));
  yield takeEvery(shareGeneralLink, guarded(shareGeneralLinkSaga));
  yield takeEvery(shareWebAppLink, guarded(shareWebAppLinkSaga));
}
