import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { ChatMessage } from '@/foundation/records';
import { MINUTE } from './core/clock';
import { HOST, originOf } from './core/http';
import { record, text } from './core/input';
import { badRequest } from './core/problem';
import { emojis } from './data/appConfig';
import type { User } from './world/accounts';
import type { World } from './world/world';

/** `origin` is the URL at which this member reaches the sandbox. */
type Member = { room: string; user?: User; origin: string };

const LONGEST_TEXT = 500;
/** Messages carry whole pictures as data URIs. */
const LARGEST_MESSAGE = 20_000_000;
const MESSAGES_KEPT = 50;
/** A new member receives the whole history at once, so its total size is limited too. */
const CHARACTERS_KEPT = 8_000_000;
const RECOVERY_TIME = 2 * MINUTE;
const CHATTER_INTERVAL = 25_000;

const smallTalk = [
  '今晚这场谁能赢？',
  '我选了三个后卫，祝我好运',
  '首发名单出来了，记得换人',
  '这轮工资帽太难了',
  '上一场最后两分钟太精彩了',
];
const chatter = [
  '有人一起开一场好友赛吗？',
  '差两分就进奖励区了',
  '最后一个位置到底选谁，纠结',
  '今天的低价球员有惊喜',
  '刚看到伤病消息，赶紧改阵容',
  '坐等开赛',
  '昨天那场赢了不少金币',
];
const emojiPictures = Object.values(emojis).flat();
const replies = ['有道理', '我也这么想', '等开赛再看吧', '哈哈哈', '阵容借我抄一下'];

/**
 * The chat rooms. A message isn't echoed to its sender, and a new member gets the recent history.
 */
export class Chat {
  private readonly io: Server;
  private readonly rooms = new Map<string, ChatMessage[]>();
  /** Members by socket id, including those who were disconnected a moment ago. */
  private readonly members = new Map<string, Member>();
  private readonly chatter?: NodeJS.Timeout;
  private spoken = 0;

  constructor(
    server: HttpServer,
    private readonly world: World,
  ) {
    this.io = new Server(server, {
      cors: { origin: '*' },
      // The extra 10 % is for the message's other fields.
      maxHttpBufferSize: LARGEST_MESSAGE * 1.1,
      // A client that reconnects soon gets the missed messages instead of the whole history.
      connectionStateRecovery: { maxDisconnectionDuration: RECOVERY_TIME },
    });
    this.io.on('connection', socket => this.handleConnection(socket));
    if (world.scene === 'demo')
      this.chatter = setInterval(() => this.chat(), CHATTER_INTERVAL).unref();
  }

  close(): Promise<void> {
    clearInterval(this.chatter);
    return this.io.close();
  }

  private handleConnection(socket: Socket): void {
    const listen = (event: string, run: (content: unknown) => void) =>
      socket.on(event, content => {
        try {
          run(content);
        } catch (error) {
          socket.emit('systemMessage', error instanceof Error ? error.message : '系统错误');
        }
      });
    listen('userJoined', content => {
      const request = record(content, 'userJoined');
      const room = text(request.roomName, 'roomName', { max: 100 });
      const user = this.world.accounts.find(Number(request.id));
      const member = { room, user, origin: originOf(socket.request, '') };
      this.members.set(socket.id, member);
      // A reconnecting client sends its last session id, however old, and has the history already.
      if (!socket.handshake.auth.pid) this.send(socket.id, member, this.historyOf(room));
    });
    listen('message', content => {
      const member = this.members.get(socket.id);
      if (!member) throw badRequest('请先进入聊天室');
      this.broadcast(member.room, readMessage(content, member.user), member);
      if (this.world.scene === 'demo') this.replyLater(member.room);
    });
    socket.on('disconnect', reason => {
      const forget = () => this.io.sockets.sockets.has(socket.id) || this.members.delete(socket.id);
      if (reason === 'client namespace disconnect') this.members.delete(socket.id);
      else setTimeout(forget, RECOVERY_TIME).unref();
    });
  }

  private historyOf(room: string): ChatMessage[] {
    const known = this.rooms.get(room);
    if (known) return known;
    const talk = this.world.scene === 'demo' ? smallTalk : [];
    const history = talk.map((line, i) =>
      this.lineOf({ text: line }, (talk.length - i) * 3 * MINUTE),
    );
    this.rooms.set(room, history);
    return history;
  }

  private broadcast(room: string, message: ChatMessage, sender?: Member): void {
    const history = this.historyOf(room);
    history.push(message);
    const characters = () => history.reduce((sum, { image = '' }) => sum + image.length, 0);
    while (history.length > MESSAGES_KEPT || characters() > CHARACTERS_KEPT) history.shift();
    for (const [id, member] of this.members) {
      if (member.room === room && member !== sender) this.send(id, member, message);
    }
  }

  private send(id: string, { origin }: Member, content: ChatMessage | ChatMessage[]): void {
    const local = (message: ChatMessage): ChatMessage => {
      const { user, image } = message;
      return {
        ...message,
        image: image?.replace(HOST, origin),
        user: { ...user, avatar: user.avatar.replace(HOST, origin) },
      };
    };
    // Socket.IO replays only what was sent to a room, so this emits to the socket's own room.
    this.io.to(id).emit('message', Array.isArray(content) ? content.map(local) : local(content));
  }

  private replyLater(room: string): void {
    const line = replies[this.spoken % replies.length];
    setTimeout(() => this.broadcast(room, this.lineOf({ text: line })), 2500).unref();
  }

  /** Posts a line or an emoji in every room that has members. */
  private chat(): void {
    for (const room of new Set([...this.members.values()].map(member => member.room))) {
      const content =
        this.spoken % 3 === 0
          ? emojiPictures[this.spoken % emojiPictures.length]
          : { text: chatter[this.spoken % chatter.length] };
      this.broadcast(room, this.lineOf(content));
    }
  }

  private lineOf(content: Pick<ChatMessage, 'text' | 'image'>, age = 0): ChatMessage {
    const { invented } = this.world.accounts;
    const number = this.spoken++;
    return {
      _id: `small-talk-${number}`,
      ...content,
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

/** Validates a message. The author is the socket's user, whatever the message claims. */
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
