import { askStandIn } from '../standIn';

/**
 * The three cases of a social sign-in. The sandbox recognises these values: a registered user, a
 * user without a phone number, and an unregistered account.
 */
const accounts = [
  { label: '授权：已注册的账号', answer: 'known' },
  { label: '授权：没有绑定手机的账号', answer: 'no-phone' },
  { label: '授权：新账号', answer: 'new' },
  { label: '取消', answer: undefined },
];

export const askForAccount = (service: string, operation: string, details?: unknown) =>
  askStandIn<string | undefined>({
    service,
    operation,
    details,
    choices: accounts,
    otherwise: undefined,
  });

export const askToShare = (service: string, operation: string, details: unknown) =>
  askStandIn<{ isShared: true } | undefined>({
    service,
    operation,
    details,
    choices: [
      { label: '分享', answer: { isShared: true } },
      { label: '取消', answer: undefined },
    ],
    otherwise: undefined,
  });
