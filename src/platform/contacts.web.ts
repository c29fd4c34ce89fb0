import type * as Phone from './contacts';
import { askStandIn, isStandInOn } from './standIn';

const contact = (givenName: string, ...phoneNumbers: string[]): Phone.PhoneContact => ({
  givenName,
  familyName: '',
  phoneNumbers,
});

/** A browser has no address book, so development uses these sample contacts. */
const invented = [
  contact('林晓舟', '13800138001'),
  contact('陈予安', '138-0013-8002', '13900139002'),
  contact('周一鸣', '+86 137 0013 7003'),
  { ...contact('Kevin', '+86 138 0013 8009'), familyName: 'Zhou' },
  contact('小区门口的快递驿站（晚上九点以后没有人接电话）', '010-5550 0199'),
  contact('', '139 0013 9008'),
  contact('没有电话的人'),
];

const crowded = () => [
  ...invented,
  ...Array.from({ length: 2000 - invented.length }, (_, index) =>
    contact(`球友${index + 1}`, String(13_600_130_000 + index)),
  ),
];

export const readContacts: typeof Phone.readContacts = async () => {
  if (!isStandInOn()) return null;
  return askStandIn({
    service: '通讯录',
    operation: 'readContacts',
    choices: [
      { label: '允许', answer: invented },
      { label: '2000位联系人', answer: crowded() },
      { label: '没有联系人', answer: [] },
      { label: '不允许', answer: null },
    ],
    otherwise: null,
  });
};
