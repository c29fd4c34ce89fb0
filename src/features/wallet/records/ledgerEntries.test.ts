import { splitLedger, toCouponEntry } from './ledgerEntries';

const log = (id: number, deltaPoint: number, activityId?: number) => ({
  pointEventType: { id, name: '种类' },
  deltaPoint,
  activityRemark: activityId ? { id: activityId, name: '活动' } : undefined,
});

test.each([
  ['a fee paid with coupons', log(211, 5), 'tickets', { isDeduction: true, amount: 5 }],
  ['coupons given back', log(213, -5), 'tickets', { isDeduction: false, amount: 5 }],
  ['a lottery entry paid with coins', log(114, -5), 'coins', { isDeduction: true }],
  ['a gift to another user', log(152, -5), 'coins', { isDeduction: true }],
  ['a gift from another user', log(153, 5), 'coins', { isDeduction: false }],
  ['a redemption', log(102, -5), 'coins', { isDeduction: true }],
  ['tickets of the activity', log(11, 5, 1), 'tickets', { label: '活动', shownKind: 6 }],
  ['tickets of another activity', log(11, 5, 2), 'tickets', { label: '种类', shownKind: 11 }],
  ['coins of the activity', log(104, 5, 1), 'coins', { label: '种类', shownKind: 104 }],
])('the ledger shows %s', (_, entry, page, shown) => {
  expect(splitLedger([entry])).toMatchObject({ tickets: [], coins: [], [page]: [shown] });
});

test('among the coupons an entry of the activity is a credit, whatever its kind', () => {
  expect([log(216, 5), log(216, 5, 1)].map(entry => toCouponEntry(entry).isDeduction)).toEqual([
    true,
    false,
  ]);
});
