import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Image } from 'react-native';
import { Provider } from 'react-redux';
import { openChatSocket } from '@/platform/chatSocket';
import { pickPictureFrom } from '@/platform/imagePicker';
import { configureStore } from '@/service/store';
import { LiveRoom } from './LiveRoom';
import type { ChatRoomHandle } from './types';

// The user chooses the photo library.
jest.mock('@/platform/ask', () => ({ ask: async () => 1 }));
jest.mock('@/platform/chatSocket');
jest.mock('@/platform/imagePicker');

test('`onPickImage` posts the picked picture, and nothing after a cancel', async () => {
  jest.spyOn(Image, 'getSize').mockImplementation(async () => ({ width: 1, height: 1 }));
  const emit = jest.fn();
  jest.mocked(openChatSocket).mockImplementation((_server, { onConnect }) => {
    onConnect();
    return { emit, close: () => {} };
  });
  jest
    .mocked(pickPictureFrom)
    .mockResolvedValueOnce({ kind: 'cancelled' })
    .mockResolvedValueOnce({ kind: 'picked', base64: 'AAAA', uri: '', width: 1, height: 1 });
  const room = createRef<ChatRoomHandle>();
  render(
    <Provider store={configureStore().store}>
      <LiveRoom ref={room} roomName="bball" jump={() => {}} />
    </Provider>,
  );
  await screen.findByText('还没有人发言，来聊两句吧', {}, { timeout: 5000 });

  await act(async () => room.current?.onPickImage());
  expect(emit).not.toHaveBeenCalled();
  await act(async () => room.current?.onPickImage());
  const image = 'data:image/jpeg;base64,AAAA';
  expect(emit.mock.calls).toEqual([['message', expect.objectContaining({ image })]]);
  expect(screen.getByLabelText('查看图片')).toBeOnTheScreen();
});
