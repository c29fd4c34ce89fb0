import type * as Phone from './contacts';
import { askStandIn, isStandInOn } from './standIn';

/** A browser has no address book, so development makes do with a few invented people. */
const invented: Phone.PhoneContact[] = [
  { id: '1', name: '林晓舟', phoneNumbers: ['13800138001'] },
  { id: '2', name: '陈予安', phoneNumbers: ['138-0013-8002', '13900139002'] },
  { id: '3', name: '周一鸣', phoneNumbers: ['+86 137 0013 7003'] },
  { id: '4', name: '没有电话的人', phoneNumbers: [] },
];

export const readContacts: typeof Phone.readContacts = async () => {
  if (!isStandInOn()) return null;
  return askStandIn({
    service: '通讯录',
    operation: 'readContacts',
    choices: [
      { label: '允许', answer: invented },
      { label: '不允许', answer: null },
    ],
    otherwise: null,
  });
};
