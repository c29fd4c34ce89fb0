import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { UserPermissions } from '@/foundation/codes/account';
import type { SportsGroupsMap } from '@/foundation/codes/sports';
import type { UserSummaryDto } from '@/foundation/records';
import { DAY } from '../core/clock';
import { HOST } from '../core/http';
import { forbidden } from '../core/problem';
import { Random } from '../core/random';
import { nickname } from '../data/names';

export type SocialAccount = {
  key: string;
  nick: string;
  avatarUrl: string;
  paymentOpenId?: string;
};

export type User = {
  id: number;
  nick: string;
  avatarUrl: string;
  sex: number;
  registered: number;
  /** True for a simulated user, who has no phone and no wallet. */
  invented: boolean;
  phone?: string;
  password?: string;
  inviteCode?: string;
  inviterId?: number;
  /** When the friend's code was claimed, if that wasn't at the registration. */
  invitedAt?: number;
  authorities: string[];
  accountType?: number;
  /** Sports in which the user is no beginner any more. */
  veteranIn: SportsGroupsMap[];
  /** Social accounts by binding type: 1 WeChat, 2 QQ, 3 Weibo. */
  social: Record<number, SocialAccount>;
  tickets: number;
  coins: number;
  coupons: number;
  /** The last calendar day on which the user signed in. */
  signedInOn?: number;
  /** Gold coins won since the last daily check-in reported them. */
  newWins: number;
};

export type NewUser = Partial<Omit<User, 'id' | 'password'>> & { password?: string };

export const faceUrl = (number: number) => `${HOST}/pictures/people/${number}.png`;

/** The number of simulated users. They fill the contests and write in the forum. */
const INVENTED_USERS = 420;
const FIRST_INVENTED = 2001;

export class Accounts {
  private readonly users = new Map<number, User>();
  private readonly inventedUsers: User[];
  private nextId = 100_001;

  constructor(seed: number, now: number) {
    const random = new Random(seed, 'users');
    this.inventedUsers = Array.from({ length: INVENTED_USERS }, (_, i) =>
      this.keep(FIRST_INVENTED + i, {
        nick: i === 7 ? '投篮🏀不许打手' : nickname(random, i),
        sex: random.integer(0, 2),
        invented: true,
        registered: now - random.integer(3, 700) * DAY,
      }),
    );
  }

  get all(): IterableIterator<User> {
    return this.users.values();
  }

  get invented(): readonly User[] {
    return this.inventedUsers;
  }

  find(id: number): User | undefined {
    return this.users.get(id);
  }

  create(user: NewUser): User {
    const id = this.nextId++;
    const inviteCode = (id * 7919).toString(36).toUpperCase().padStart(6, 'Z');
    const authorities = [UserPermissions.ForumCreatePost];
    return this.keep(id, { inviteCode, authorities, ...user });
  }

  byPhone(phone: unknown): User | undefined {
    const digits = Number(String(phone).replace(/\D/g, ''));
    return [...this.users.values()].find(user => user.phone && Number(user.phone) === digits);
  }

  bySocial(type: number, key: string): User | undefined {
    return [...this.users.values()].find(user => user.social[type]?.key === key);
  }

  byInviteCode(code: string): User | undefined {
    const wanted = code.toUpperCase();
    return [...this.users.values()].find(user => user.inviteCode === wanted);
  }

  private keep(id: number, { password, ...user }: NewUser): User {
    const kept: User = {
      id,
      nick: `用户${id}`,
      avatarUrl: faceUrl(id),
      sex: 0,
      registered: 0,
      invented: false,
      authorities: [],
      veteranIn: [],
      social: {},
      tickets: 0,
      coins: 0,
      coupons: 0,
      newWins: 0,
      ...user,
      password: password && hashPassword(password),
    };
    this.users.set(id, kept);
    return kept;
  }
}

export const summaryOf = ({ id, nick, avatarUrl }: User): UserSummaryDto => ({
  id,
  nick,
  avatarUrl,
});

export function requirePermission(user: User, permission: UserPermissions): void {
  if (!user.authorities.includes(permission)) throw forbidden();
}

/** The scrypt cost is low, because these are development accounts. */
const stretch = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 1024 });

export function hashPassword(password: string): string {
  const salt = randomBytes(12).toString('hex');
  return `${salt}:${stretch(password, salt).toString('hex')}`;
}

export function matchesPassword(password: string, stored: string | undefined): boolean {
  const [salt, hash] = (stored ?? '').split(':');
  return Boolean(hash) && timingSafeEqual(stretch(password, salt), Buffer.from(hash, 'hex'));
}
