import { fireEvent, screen } from '@testing-library/react-native';
import { UserPermissions } from '@/foundation/codes/account';
import type { AppConfig } from '@/foundation/records';
import { type Services, settle, signedIn } from '@/shell/testing';

/** A configuration that lacks the football section. */
const config: AppConfig = {
  general: { sharedPostLink: `https://forum.example/p/\${id}` },
  uiLayout: {
    communityForumSections: {
      basketball: { sectionName: 'basketball', tag: { id: 39, name: '篮球' } },
      eSports: { sectionName: 'eSports', tag: { id: 37, name: '电竞' } },
      editorsChoice: { sectionName: 'editorsChoice', tag: { id: 38, name: '精选' } },
    },
  },
};

export const withSections = { type: 'getAppConfig.success', payload: config };

export const asAdministrator = signedIn({
  id: 1,
  authorities: [{ authority: UserPermissions.ForumAdministration }],
});

type ForumCall = { path: string; query: Record<string, string>; body?: unknown };

/** Fakes the community service and records its requests. Paths begin after "/forum". */
export function playForum(respond: (call: ForumCall) => ReturnType<Services>) {
  const calls: ForumCall[] = [];
  const services: Services = (url, options) => {
    if (url.includes('/oauth/token')) return { body: { access_token: 'service', expires_in: 900 } };
    const [address, query] = url.split('?');
    const path = address.split('/forum')[1];
    if (path === undefined) return undefined;
    const body = typeof options.body === 'string' ? JSON.parse(options.body) : undefined;
    const call = { path, query: Object.fromEntries(new URLSearchParams(query)), body };
    calls.push(call);
    return respond(call);
  };
  return { calls, services };
}

export async function press(name: string | RegExp, role = 'button') {
  const control = await screen.findByRole(role, { name });
  fireEvent.press(control);
  await settle();
}
