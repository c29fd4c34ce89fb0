import { fireEvent, screen } from '@testing-library/react-native';
import { codeUpdates } from '@/platform/codeUpdates';
import { openScreen } from '@/shell/testing';

const slow = { timeout: 10_000 };

test('feedback can be sent again after the service token request has failed', async () => {
  await openScreen('Setting.Feedbacks');
  fireEvent.changeText(await screen.findByLabelText('问题或建议', {}, slow), '闪退');
  fireEvent.press(screen.getByRole('button', { name: '提交' }));
  await screen.findAllByText(/^请求失败，请重试/, {}, slow);
  await screen.findByRole('button', { name: '提交', disabled: false });
  expect(screen.getByLabelText('问题或建议')).toHaveDisplayValue('闪退');
});

test('the about page shows a pending update, even if the running one is unknown', async () => {
  jest.spyOn(codeUpdates, 'getRunning').mockRejectedValue(new Error('unknown'));
  jest.spyOn(codeUpdates, 'getPending').mockResolvedValue({ appVersion: '1.0', label: 'v8' });
  await openScreen('Setting.AboutUs');
  await screen.findByText('1.0 v8 补丁 (等待补丁发布)', {}, slow);
  expect(screen.getByText('QQ群：')).toBeOnTheScreen();
});
