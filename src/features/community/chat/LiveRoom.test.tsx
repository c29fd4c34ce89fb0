import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Image } from 'react-native';
import { Provider } from 'react-redux';
import type { ChatMessage } from '@/foundation/records';
import { openChatSocket } from '@/platform/chatSocket';
import { pickPictureFrom } from '@/platform/imagePicker';
import { setUserInfo } from '@/service/state/userInfo';
import { configureStore } from '@/service/store';
import { ChatRoom } from './ChatRoom';
import { LiveRoom } from './LiveRoom';
import type { ChatRoomHandle } from './types';

// The user chooses the photo library.
jest.mock('@/platform/ask', () => ({ ask: async () => 1 }));
jest.mock('@/platform/chatSocket');
jest.mock('@/platform/imagePicker');

const picked = (base64: string) =>
  ({ kind: 'picked', base64, uri: '', width: 1, height: 1 }) as const;

afterEach(() => jest.useRealTimers());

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
    .mockResolvedValueOnce(picked('AAAA'));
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

test('after a change of user the room posts under the new name, and no picture again', async () => {
  jest.useFakeTimers();
  const posts: unknown[] = [];
  jest.mocked(openChatSocket).mockImplementation((_server, { onConnect }) => {
    setTimeout(onConnect);
    const emit = (event: string, { image, user }: Partial<ChatMessage>) =>
      event === 'message' && posts.push([user?.name, image]);
    return { emit, close: () => {} };
  });
  const { store } = configureStore();
  const room = createRef<ChatRoomHandle>();
  const signIn = (id: number, nick: string) =>
    act(async () => store.dispatch(setUserInfo({ id, nick })));
  const wait = () => act(() => jest.advanceTimersByTimeAsync(2000));
  await signIn(1, '甲');
  render(
    <Provider store={store}>
      <ChatRoom
        ref={room}
        roomName="bball"
        imageData="data:image/png;base64,AAAA"
        jump={() => {}}
      />
    </Provider>,
  );
  await act(async () => {}); // The room's code loads.
  await wait(); // It connects.
  await wait(); // It posts the picture.
  await signIn(2, '乙');
  await wait();
  await wait();
  jest.mocked(pickPictureFrom).mockResolvedValueOnce(picked('BBBB'));
  await act(async () => room.current?.onPickImage());
  expect(posts).toEqual([
    ['甲', 'data:image/png;base64,AAAA'],
    ['乙', 'data:image/jpeg;base64,BBBB'],
  ]);
});

test('a shared picture is posted once, by the first connection that lasts', async () => {
  jest.useFakeTimers();
  const emit = jest.fn();
  let line: Parameters<typeof openChatSocket>[1] | undefined;
  jest.mocked(openChatSocket).mockImplementation((_server, listeners) => {
    line = listeners;
    return { emit, close: () => {} };
  });
  render(
    <Provider store={configureStore().store}>
      <LiveRoom roomName="bball" imageData="data:image/png;base64,AAAA" jump={() => {}} />
    </Provider>,
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const posts = () => emit.mock.calls.filter(([event]) => event === 'message').length;
  await wait(500);
  act(() => line?.onConnect());
  await wait(500);
  act(() => line?.onDisconnect());
  await wait(2000);
  expect(posts()).toBe(0);
  for (let connection = 0; connection < 2; connection += 1) {
    act(() => line?.onConnect());
    await wait(2000);
    expect(posts()).toBe(1);
  }
});
