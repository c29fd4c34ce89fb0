import { AppState } from 'react-native';
import { codeUpdates } from '@/platform/codeUpdates';
import { syncCurrentRoute } from '@/service/state/commonUI';
import { endSending, startSending } from '@/service/state/sending';
import { openScreen } from '../testing';

test('an update is installed on a return to a tab, but not during a payment', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const install = jest.spyOn(codeUpdates, 'installWaiting').mockResolvedValue(true);
  const download = jest.spyOn(codeUpdates, 'check');
  const { dispatch } = await openScreen('Lobby');
  const installsOnReturn = () => {
    install.mockClear();
    for (const [, listener] of listen.mock.calls) listener('active');
    return install.mock.calls.length;
  };
  dispatch(syncCurrentRoute({ name: 'AddFund', fullPath: 'Setting.AddFund' }));
  expect(installsOnReturn()).toBe(0);
  dispatch(syncCurrentRoute({ name: 'CreatePost', fullPath: 'Community.CreatePost' }));
  expect(installsOnReturn()).toBe(0);
  expect(download).toHaveBeenCalledTimes(1);
  dispatch(syncCurrentRoute({ name: 'Setting', fullPath: 'Setting' }));
  dispatch(startSending('checkPayment'));
  expect(installsOnReturn()).toBe(0);
  dispatch(endSending('checkPayment'));
  expect(installsOnReturn()).toBe(1);
});
