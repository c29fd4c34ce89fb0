import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import { HOST, originOf } from './core/http';
import { record, text } from './core/input';
import { badRequest } from './core/problem';
import type { User } from './world/accounts';
import type { World } from './world/world';

type ChatMessage = {
  _id: string;
  text?: string;
  createdAt: string;
  user: { _id: number | string; name: string; avatar: string };
  image?: string;
  imageDescription?: string;
};

const LONGEST_TEXT = 500;
/** Whole pictures travel inside messages. */
const LARGEST_MESSAGE = 20_000_000;
const MESSAGES_KEPT = 50;
/** Whoever joins gets the history at once: big pictures leave it sooner. */
const LETTERS_KEPT = 8_000_000;
const MINUTE = 60_000;

const smallTalk = [
  '今晚这场谁能赢？',
  '我选了三个后卫，祝我好运',
  '首发名单出来了，记得换人',
  '这轮工资帽太难了',
  '上一场最后两分钟太精彩了',
];
const replies = ['有道理', '我也这么想', '等开赛再看吧', '哈哈哈', '阵容借我抄一下'];

/** The chat rooms. They send no record back to its sender, and new members the latest messages. */
export class Chat {
  private readonly io: Server;
  private readonly rooms = new Map<string, ChatMessage[]>();
  private spoken = 0;

  constructor(
    server: HttpServer,
    private readonly world: World,
  ) {
    this.io = new Server(server, {
      cors: { origin: '*' },
      // The record around the picture needs room as well.
      maxHttpBufferSize: LARGEST_MESSAGE * 1.1,
      // Whoever was away for a moment gets what was missed, not the history once more.
      connectionStateRecovery: {},
    });
    this.io.on('connection', socket => this.welcome(socket));
  }

  close(): Promise<void> {
    return this.io.close();
  }

  private welcome(socket: Socket): void {
    const listen = (event: string, run: (content: unknown) => void) =>
      socket.on(event, content => {
        try {
          run(content);
        } catch (error) {
          socket.emit('systemMessage', error instanceof Error ? error.message : '系统错误');
        }
      });
    let room = '';
    let user: User | undefined;
    listen('userJoined', content => {
      const request = record(content, 'userJoined');
      if (room) socket.leave(room);
      room = text(request.roomName, 'roomName', { max: 100 });
      user = this.world.accounts.find(Number(request.id));
      socket.join(room);
      if (!socket.recovered) this.tell(socket, this.historyOf(room));
    });
    listen('message', content => {
      if (!room) throw badRequest('请先进入聊天室');
      const message = readMessage(content, user);
      this.spread(room, message, socket);
      if (this.world.scene === 'demo') this.replyLater(room);
    });
  }

  private historyOf(room: string): ChatMessage[] {
    const known = this.rooms.get(room);
    if (known) return known;
    const talk = this.world.scene === 'demo' ? smallTalk : [];
    const history = talk.map((line, i) => this.lineOf(line, (talk.length - i) * 3 * MINUTE));
    this.rooms.set(room, history);
    return history;
  }

  private spread(room: string, message: ChatMessage, sender?: Socket): void {
    const history = this.historyOf(room);
    history.push(message);
    const letters = () => history.reduce((sum, { image = '' }) => sum + image.length, 0);
    while (history.length > MESSAGES_KEPT || letters() > LETTERS_KEPT) history.shift();
    for (const id of this.io.sockets.adapter.rooms.get(room) ?? []) {
      const member = this.io.sockets.sockets.get(id);
      if (member && member !== sender) this.tell(member, message);
    }
  }

  /** Each member knows this host by an address of its own. */
  private tell(member: Socket, content: ChatMessage | ChatMessage[]): void {
    const origin = originOf(member.request, '');
    const local = (message: ChatMessage): ChatMessage => {
      const { user } = message;
      return { ...message, user: { ...user, avatar: user.avatar.replace(HOST, origin) } };
    };
    // Only what is sent to a room, if just one's own, is kept for those who come back.
    this.io
      .to(member.id)
      .emit('message', Array.isArray(content) ? content.map(local) : local(content));
  }

  private replyLater(room: string): void {
    const line = replies[this.spoken % replies.length];
    setTimeout(() => this.spread(room, this.lineOf(line)), 2500).unref();
  }

  private lineOf(line: string, age = 0): ChatMessage {
    const { invented } = this.world.accounts;
    const number = this.spoken++;
    return {
      _id: `small-talk-${number}`,
      text: line,
      createdAt: new Date(Date.now() - age).toISOString(),
      user: memberOf(invented[(number * 7) % invented.length]),
    };
  }
}

const memberOf = ({ id, nick, avatarUrl }: User): ChatMessage['user'] => ({
  _id: id,
  name: nick,
  avatar: avatarUrl,
});

/** Nobody speaks under the name of somebody else. */
function readMessage(content: unknown, sender: User | undefined): ChatMessage {
  const message = record(content, 'message');
  const { createdAt, image, imageDescription } = message;
  const time = new Date(text(createdAt, 'createdAt'));
  if (Number.isNaN(time.getTime())) throw badRequest('参数 createdAt 无效');
  if (!message.text && !image) throw badRequest('消息不能为空');
  const picture = image ? text(image, 'image', { max: LARGEST_MESSAGE }) : undefined;
  if (picture && !/^(data:image\/|https?:\/\/)/.test(picture)) throw badRequest('图片无效');
  const guest = () => ({
    _id: text(record(message.user, 'user')._id, 'user._id'),
    name: '客人',
    avatar: '',
  });
  return {
    _id: text(message._id, '_id'),
    text: message.text ? text(message.text, 'text', { max: LONGEST_TEXT }) : undefined,
    createdAt: time.toISOString(),
    user: sender ? memberOf(sender) : guest(),
    image: picture,
    imageDescription: imageDescription ? text(imageDescription, 'imageDescription') : undefined,
  };
}
