import { changeOf } from './changes';
import {
  dropAllLostPayments,
  dropLostPayments,
  getLostPayment,
  keepLostPayment,
  recordsOf,
} from './lostPayments';

afterEach(dropAllLostPayments);

const list = changeOf({ type: 'getList' } as never);
const contest = (id: number) => changeOf({ type: 'getContest' } as never, { id } as never);
const thing = (name: string, changes = [list]) => ({
  sent: name,
  records: recordsOf(name, changes),
  isOwn: () => true,
});

test.each([
  ['forgotten', 'the same contest in another way', thing('enterMany', [contest(2), contest(1)])],
  ['kept', 'another contest', thing('enter', [contest(2), list])],
  ['kept', 'something that changes the same list', thing('buy')],
])('a lost payment is %s after one for %s', (outcome, _, next) => {
  const lost = thing('enter', [contest(1), list]);
  keepLostPayment(lost, { loss: { ok: false }, before: [] });
  dropLostPayments(next);
  expect(getLostPayment(lost) ? 'kept' : 'forgotten').toBe(outcome);
});
