import { isStandInInstalled } from '../standIn';
import { askForAccount, askToShare } from './standInAccounts';
import type { SharedContent, SocialAdapter } from './types';

const NAME = 'QQ';

/** Unbound, since no maintained package exists: outside development QQ counts as not installed. */
export const qq = {
  isInstalled: async () => isStandInInstalled('qq'),
  isApiSupported: async () => isStandInInstalled('qq'),
  operations: {
    shareToQQ: (content: SharedContent) => askToShare(NAME, 'shareToQQ', content),
    shareToQzone: (content: SharedContent) => askToShare(NAME, 'shareToQzone', content),
    async login(scope: string) {
      const account = await askForAccount(NAME, 'login', { scope });
      return account && { openid: `qq-${account}`, access_token: `qq-token-${account}` };
    },
  },
} satisfies SocialAdapter;
