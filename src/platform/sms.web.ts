import type * as Phone from './sms';
import { askStandIn } from './standIn';

/** A browser ignores an `sms:` URL, so development shows what would be composed. */
export const composeSms: typeof Phone.composeSms = (phoneNumber, body) =>
  askStandIn({
    service: '短信',
    operation: 'composeSms',
    details: `${phoneNumber}\n${body}`,
    choices: [{ label: '关闭', answer: true }],
    otherwise: false,
  });
