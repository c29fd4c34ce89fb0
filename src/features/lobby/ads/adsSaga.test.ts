import { applyMiddleware, legacy_createStore as createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import * as startup from '@/foundation/startup';
import { rewardedAds } from '@/platform/rewardedAds';
import { createRootReducer, type RootState } from '@/service/rootReducer';
import { callAdsApi } from '@/service/sagaActions';
import { selectAds, selectErrorInfo } from '@/service/selectors';
import { adsSaga } from './adsSaga';

type Events = Parameters<typeof rewardedAds.on>[0];
const listeners = new Map<Events, () => void>();
const emit = (...events: Events[]) => {
  for (const event of events) listeners.get(event)?.();
};

function start() {
  jest.spyOn(rewardedAds, 'on').mockImplementation((name, listener) => {
    listeners.set(name, listener);
    return () => {};
  });
  Object.assign(startup, { AnalyticsInstance: { trackEvent: jest.fn() } });
  const sagas = createSagaMiddleware();
  const reduce = createRootReducer();
  const store = createStore(
    (state: RootState | undefined, action: UnknownAction) => reduce(state, action),
    applyMiddleware(sagas),
  );
  sagas.run(adsSaga);
  return {
    admob: () => selectAds(store.getState()).admob,
    toast: () => selectErrorInfo(store.getState()),
    call: async (payload: object) => {
      store.dispatch(callAdsApi(payload as never));
      await new Promise(resolve => setTimeout(resolve));
    },
  };
}

test('ad events update the ready flag and the number of watched videos', () => {
  const { admob } = start();
  expect(admob()).toEqual({ showTimes: 0 });
  emit('adLoaded', 'adOpened', 'adLeftApplication');
  expect(admob()).toEqual({ showTimes: 0, isRewardVideoReady: true });
  emit('rewarded', 'rewarded', 'adClosed');
  expect(admob()).toEqual({ showTimes: 2, isRewardVideoReady: false });
  emit('adLoaded', 'adFailedToLoad');
  expect(admob()?.isRewardVideoReady).toBe(false);
});

test('a video that can no longer be shown is not offered again', async () => {
  const { admob, toast, call } = start();
  emit('adLoaded');
  await call({ type: 'admob', functionName: 'showAd', disableErrorInfo: true });
  expect(admob()?.isRewardVideoReady).toBe(false);
  expect(toast().visible).toBe(false);
});

test('passes the result of a call to its callback, and shows a toast for a failed call', async () => {
  const { toast, call } = start();
  const callback = jest.fn();
  await call({ type: 'admob', functionName: 'requestAd', onSuccess: { callback } });
  expect(callback).toHaveBeenCalledWith(true);
  await call({ type: 'unknown', functionName: 'requestAd' });
  expect(toast().visible).toBe(false);
  await call({ type: 'inmobi', functionName: 'requestAd' });
  expect(toast()).toMatchObject({ visible: true, text: 'errMsg:inmobi:requestAd' });
});
