import {
  type MessageAction,
  MessageContentType,
  type MessageOriginType,
  type MessageTargetType,
} from '@/foundation/codes/community';
import type { MessageDto } from '@/foundation/records';
import { summaryOf, type User } from './accounts';
import type { World } from './world';

export type Notice = {
  trigger: User;
  action: MessageAction;
  origin: MessageOriginType;
  target?: { id: string; type: MessageTargetType; snippet: string };
  text?: string;
  deleted?: boolean;
  /** The post that the notice leads to. */
  reference?: { id: string; text: string };
};

type Message = Notice & { id: number; to: User; time: number };

export class Messages {
  private readonly messages: Message[] = [];

  constructor(private readonly world: World) {}

  send(to: User, notice: Notice, time = this.world.clock.now()): void {
    if (to.invented || to === notice.trigger) return;
    this.messages.push({ ...notice, to, time, id: this.messages.length + 1 });
  }

  /** The latest first. */
  of(user: User): Message[] {
    return this.messages
      .filter(({ to }) => to === user)
      .sort((a, b) => b.time - a.time || b.id - a.id);
  }

  view({
    id,
    time,
    trigger,
    action,
    origin,
    target,
    text,
    deleted,
    reference,
  }: Message): MessageDto {
    const body = [
      text !== undefined && { elementType: { id: MessageContentType.TEXT }, text, deleted },
      reference && { elementType: { id: MessageContentType.REF }, ref: reference },
    ].filter(Boolean);
    return {
      uniqueId: String(id),
      createdTime: this.world.clock.iso(time),
      trigger: summaryOf(trigger),
      action,
      originType: { id: origin },
      targetId: target?.id,
      targetSnippet: target?.snippet,
      targetType: target && { id: target.type },
      content: JSON.stringify({ body }),
    };
  }
}
