import {
  MessageAction,
  MessageOriginType,
  relationStatus,
  requestStatus,
} from '@/foundation/codes/community';
import { MINUTE } from '../core/clock';
import { badRequest } from '../core/problem';
import type { User } from './accounts';
import type { World } from './world';

type FriendRequest = {
  id: number;
  from: User;
  to: User;
  source: number;
  status: requestStatus;
};

/** Half of the simulated users accept a request at once, the others after a delay. */
const acceptsAtOnce = (user: User) => user.invented && user.id % 2 === 0;
const THINKING_TIME = 10 * MINUTE;

export class Friends {
  private readonly friends = new Map<User, Set<User>>();
  private readonly requests: FriendRequest[] = [];

  constructor(private readonly world: World) {}

  of(user: User): User[] {
    return [...(this.friends.get(user) ?? [])];
  }

  received(user: User): FriendRequest[] {
    return this.requests
      .filter(({ to, status }) => to === user && status !== requestStatus.Ignore)
      .reverse();
  }

  pendingCount(user: User): number {
    return this.received(user).filter(({ status }) => status === requestStatus.Sent).length;
  }

  relation(user: User, other: User): relationStatus {
    if (user === other) return relationStatus.Myself;
    if (this.friends.get(user)?.has(other)) return relationStatus.Added;
    return this.open(user, other) ? relationStatus.SentRequest : relationStatus.NotFriend;
  }

  ask(user: User, other: User, source: number): relationStatus {
    if (user === other) throw badRequest('不能添加自己为好友');
    if (this.relation(user, other) === relationStatus.Added) return relationStatus.Added;
    const answer = this.open(other, user);
    if (answer) return this.accept(answer);
    if (this.open(user, other)) return relationStatus.SentRequest;
    const id = this.requests.length + 1;
    const request: FriendRequest = {
      id,
      from: user,
      to: other,
      source,
      status: requestStatus.Sent,
    };
    this.requests.push(request);
    if (acceptsAtOnce(other)) return this.accept(request);
    if (other.invented) {
      this.world.agenda.at(this.world.clock.now() + THINKING_TIME, () => this.accept(request));
    }
    return relationStatus.SentRequest;
  }

  /** Accepts or ignores one request, or all of them if the id is negative. */
  respond(user: User, id: number, status: requestStatus): void {
    const mine = this.requests.filter(
      request => request.to === user && (id < 0 || request.id === id),
    );
    if (id >= 0 && mine.length === 0) throw badRequest('好友请求不存在');
    for (const request of mine) {
      if (status === requestStatus.Added) this.accept(request);
      else request.status = status;
    }
  }

  unfriend(user: User, other: User): void {
    this.friends.get(user)?.delete(other);
    this.friends.get(other)?.delete(user);
  }

  befriend(user: User, other: User): void {
    for (const [one, two] of [
      [user, other],
      [other, user],
    ]) {
      this.friends.set(one, (this.friends.get(one) ?? new Set()).add(two));
    }
  }

  private open(from: User, to: User): FriendRequest | undefined {
    return this.requests.find(
      request =>
        request.from === from && request.to === to && request.status === requestStatus.Sent,
    );
  }

  private accept(request: FriendRequest): relationStatus {
    if (request.status === requestStatus.Sent) {
      request.status = requestStatus.Added;
      this.befriend(request.from, request.to);
      this.world.messages.send(request.from, {
        trigger: request.to,
        action: MessageAction.APPROVED,
        origin: MessageOriginType.USERCENTER,
        text: '',
      });
    }
    return relationStatus.Added;
  }
}
