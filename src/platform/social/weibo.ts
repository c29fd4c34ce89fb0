import { isStandInInstalled } from '../standIn';
import { askForAccount, askToShare } from './standInAccounts';
import type { SharedContent, SocialAdapter } from './types';

const NAME = '微博';

/** Unbound, since no maintained package exists: outside development it counts as not installed. */
export const weibo = {
  isInstalled: async () => isStandInInstalled('weibo'),
  isApiSupported: async () => true,
  operations: {
    share: (content: SharedContent) => askToShare(NAME, 'share', content),
    async login(options: { scope: string; redirectURI: string }) {
      const account = await askForAccount(NAME, 'login', options);
      return account && { userID: `weibo-${account}`, accessToken: `weibo-token-${account}` };
    },
  },
} satisfies SocialAdapter;
