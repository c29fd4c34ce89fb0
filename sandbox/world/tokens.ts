import { randomBytes } from 'node:crypto';
import { DAY } from '../core/clock';

type Token = { userId?: number; expires: number };

const newToken = () => randomBytes(24).toString('hex');

/** Tokens expire in real time, so skipping the sandbox's clock ahead signs nobody out. */
export class Tokens {
  private readonly service = new Map<string, Token>();
  private readonly user = new Map<string, Token>();
  private readonly refresh = new Map<string, Token>();

  /** Token lifetimes in milliseconds. Tests shorten them to observe expiry. */
  lifetime = { service: 30 * DAY, user: 7 * DAY };
  refuseRefresh = false;
  /** When true, token responses have no refresh token. */
  omitRefreshToken = false;

  forService() {
    const token = newToken();
    this.service.set(token, { expires: Date.now() + this.lifetime.service });
    return {
      access_token: token,
      token_type: 'bearer',
      expires_in: seconds(this.lifetime.service),
    };
  }

  forUser(userId: number) {
    const token = newToken();
    const refresh = newToken();
    this.user.set(token, { userId, expires: Date.now() + this.lifetime.user });
    this.refresh.set(refresh, { userId, expires: Date.now() + 60 * DAY });
    return {
      id_token: token,
      refresh_token: this.omitRefreshToken ? undefined : refresh,
      expires_in: seconds(this.lifetime.user),
    };
  }

  /** A refresh token can be used only once. */
  renew(refreshToken: string) {
    const userId = this.refuseRefresh ? undefined : valid(this.refresh, refreshToken)?.userId;
    this.refresh.delete(refreshToken);
    return userId === undefined ? undefined : this.forUser(userId);
  }

  isService(token: string): boolean {
    return valid(this.service, token) !== undefined;
  }

  userOf(token: string): number | undefined {
    return valid(this.user, token)?.userId;
  }

  /** Revokes all of the user's access and refresh tokens. */
  signOut(userId: number): void {
    for (const tokens of [this.user, this.refresh]) {
      for (const [text, token] of tokens) if (token.userId === userId) tokens.delete(text);
    }
  }

  expire(kind: 'service' | 'user' | 'refresh'): void {
    this[kind].clear();
  }
}

const seconds = (milliseconds: number) => Math.round(milliseconds / 1000);

function valid(tokens: Map<string, Token>, text: string): Token | undefined {
  const token = tokens.get(text);
  if (token && token.expires <= Date.now()) tokens.delete(text);
  return token && token.expires > Date.now() ? token : undefined;
}
