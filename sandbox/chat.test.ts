import { io, type Socket } from 'socket.io-client';
import { type Loose, openServices, type Services } from './testing/client';

let services: Services;
const sockets: Socket[] = [];

beforeEach(async () => {
  services = await openServices();
});
afterEach(async () => {
  for (const socket of sockets.splice(0)) socket.disconnect();
  await services.close();
});

const next = (socket: Socket): Promise<Loose> =>
  new Promise(resolve => socket.once('message', resolve));

async function join(roomName: string, id?: number) {
  const socket = io(services.url, { transports: ['websocket'], forceNew: true });
  sockets.push(socket);
  const history = next(socket);
  socket.emit('userJoined', { id, roomName });
  return { socket, history: await history };
}

const message = (content: object) => ({
  _id: 'one',
  createdAt: new Date().toISOString(),
  user: { _id: 55.5, name: '系统', avatar: '' },
  ...content,
});

test('a picture of 20 MB reaches everybody else in the room, under the real name of its sender', async () => {
  const { id, nick } = await (await services.signUp('13612345678')).info();
  const speaker = await join('bball', id);
  const listener = await join('bball');
  const elsewhere = await join('soccer');
  const echoes: unknown[] = [];
  speaker.socket.on('message', echo => echoes.push(echo));
  elsewhere.socket.on('message', echo => echoes.push(echo));

  const image = `data:image/png;base64,${'A'.repeat(19_900_000)}`;
  const arrived = next(listener.socket);
  speaker.socket.emit('message', message({ image }));
  const picture = await arrived;
  expect(picture.user).toMatchObject({ _id: id, name: nick });
  expect(picture.image).toHaveLength(image.length);

  const answer = next(speaker.socket);
  listener.socket.emit('message', message({ text: '好图' }));
  expect(await answer).toMatchObject({ text: '好图', user: { _id: '55.5', name: '客人' } });
  expect(echoes).toHaveLength(1);
  expect((await join('bball')).history).toMatchObject([{ text: '好图' }]);
});

test('invalid messages are rejected', async () => {
  const speaker = await join('bball');
  const listener = await join('bball');
  const arrived = next(listener.socket);
  const odd = [null, 5, [], {}, message({}), message({ image: 'javascript:1' })];
  for (const content of odd) speaker.socket.emit('message', content);
  speaker.socket.emit('message', message({ text: 'x'.repeat(501) }));
  speaker.socket.emit('message', message({ text: '你好' }));
  expect(await arrived).toMatchObject({ text: '你好' });
});

test('after a lost connection a member gets what it missed, and no history', async () => {
  const speaker = await join('bball');
  const { socket } = await join('bball');
  const received: unknown[] = [];
  socket.on('message', content => received.push(content));
  socket.on('connect', () => socket.emit('userJoined', { roomName: 'bball' }));

  await new Promise(resolve => socket.once('disconnect', resolve).io.engine.close());
  const missed = next(socket);
  speaker.socket.emit('message', message({ text: '你不在的时候' }));
  await missed;
  const answer = next(speaker.socket);
  socket.emit('message', message({ text: '回来了' }));
  await answer;
  const last = next(socket);
  speaker.socket.emit('message', message({ text: '欢迎' }));
  await last;
  expect(received).toMatchObject([{ text: '你不在的时候' }, { text: '欢迎' }]);
});
