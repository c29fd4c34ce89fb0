/*
 * Checks which buttons the share sheet renders and when it calls its host's `onClose`. Both tests
 * render the sheet inline over a store with the app's root reducer, with the platform's share
 * function mocked, and press buttons found by their label.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { init } from '@/foundation/config';
import { createClientConfig } from '@/foundation/startup';
import { shareText } from '@/platform/shareSheet';
import { createRootReducer } from '@/service/rootReducer';
import { ModalSharing } from './ModalSharing';

jest.mock('@/platform/shareSheet', () => ({ shareText: jest.fn() }));

const page = { title: '标题', description: '说明', webpageUrl: 'https://x/1' };

function open(props: Parameters<typeof ModalSharing>[0]) {
  init(createClientConfig());
  const onClose = jest.fn();
  render(
    <Provider store={createStore(createRootReducer())}>
      <ModalSharing showAsView onClose={onClose} {...props} />
    </Provider>,
  );
  return onClose;
}

/**
 * Includes the cancel button, whose `Touchable` gets no label, hence the trailing `undefined` in
 * the expected lists.
 */
const labels = () => screen.getAllByRole('button').map(button => button.props.accessibilityLabel);
/**
 * The async `act` also flushes the promise that the system sheet's handler awaits, so `onClose`
 * can be checked right after the press.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('shows the targets that have handlers, in a fixed order, and closes after a share', async () => {
  const shareToWechat = jest.fn();
  const onClose = open({ shareToWeibo: jest.fn(), shareToWechat });
  expect(labels()).toEqual(['微信', '微博', undefined]);
  await press('微信');
  expect(shareToWechat).toHaveBeenCalledTimes(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the system sheet gets title, text and link; dismissing it leaves the share sheet open', async () => {
  const onClose = open({ getShareItemData: () => page });
  expect(labels()).toEqual(['复制链接', '更多', undefined]);
  // Each queued value serves one press: false stands for a dismissed system sheet, true for a
  // completed share.
  jest.mocked(shareText).mockResolvedValueOnce(false);
  await press('更多');
  expect(onClose).not.toHaveBeenCalled();
  jest.mocked(shareText).mockResolvedValueOnce(true);
  await press('更多');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(shareText).toHaveBeenLastCalledWith({
    title: '标题',
    url: 'https://x/1',
    message: expect.stringMatching(/^标题\n\n说明\n\n更多精彩尽在@.*\nhttps:\/\/x\/1$/),
  });
});
