/*
 * Drives a real pager through a fake `fetchPage` that records each request together with its
 * `answer` callback, so a test decides when and how a page arrives. `open` starts the pager, which
 * asks for page 1 at once unless another list holds the turn of its request name. The tests then
 * answer through `last()` and check the state that `onChange` reported last. Timers are fake, so a
 * page times out only when a test advances the clock. The queues behind the request names outlive
 * a single test.
 */
import { type AnswerPage, createPager, PATIENCE_MS, type Pages } from './pager';

type Row = { id: number };
type Asked = { pageNo: number; refreshing: boolean; answer: AnswerPage<Row> };

const rows = (from: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ id: from + i }));

/**
 * The page size is 3, so `rows(1, 2)` is a short page. The state is handed out through functions
 * because `now` is replaced on each change.
 */
function open(requestName?: string) {
  const asked: Asked[] = [];
  let now = {} as Pages<Row>;
  const pager = createPager<Row>({
    fetchPage: (pageNo, refreshing, answer) => asked.push({ pageNo, refreshing, answer }),
    keyOf: row => String(row.id),
    pageSize: () => 3,
    requestName: () => requestName,
    onChange: pages => {
      now = pages;
    },
  });
  pager.start();
  const last = () => asked[asked.length - 1];
  return { pager, asked, last, now: () => now, ids: () => now.rows.map(({ id }) => id) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The flag `allLoaded` outranks the total, and the total outranks the page length: 2 rows of a
// total of 5 leave the list open, although 2 is less than the page size.
test.each<[string, Parameters<AnswerPage<Row>>, { isAllLoaded: boolean; hasNoData?: boolean }]>([
  ['a full page', [rows(1, 3)], { isAllLoaded: false }],
  ['a short page', [rows(1, 2)], { isAllLoaded: true }],
  ['a short page with more to come', [rows(1, 2), { allLoaded: false }], { isAllLoaded: false }],
  ['a full page said to be the last', [rows(1, 3), { allLoaded: true }], { isAllLoaded: true }],
  ['a short page of a larger total', [rows(1, 2), {}, 5], { isAllLoaded: false }],
  ['all rows of the total', [rows(1, 3), {}, 3], { isAllLoaded: true }],
  ['no rows', [[], {}], { isAllLoaded: true, hasNoData: true }],
  ['no rows of a total of none', [undefined, {}, 0], { isAllLoaded: true, hasNoData: true }],
  [
    'only flags',
    [undefined, { allLoaded: true, noData: true }],
    { isAllLoaded: true, hasNoData: true },
  ],
])('detects whether the list is complete after %s', (_, answer, expected) => {
  const { last, now } = open();
  last().answer(...answer);
  // Rows of the table that don't name `hasNoData` expect `false`.
  expect(now()).toMatchObject({ hasNoData: false, ...expected, loading: undefined });
});

test('pages are appended, and a row that moved to the next page appears once', () => {
  const { pager, asked, last, ids, now } = open();
  last().answer(rows(1, 3), {}, 6);
  pager.more();
  // The second call does nothing, because the first has already set `loading` to `more`.
  pager.more();
  expect(asked).toHaveLength(2);
  expect(last()).toMatchObject({ pageNo: 2, refreshing: false });
  // Row 3 comes twice. The list shows 5 rows, but the pager counts the 3 + 3 rows received, so the
  // total of 6 is reached. A count of distinct rows would stay at 5 and keep the list open.
  last().answer(rows(3, 3), {}, 6);
  expect(ids()).toEqual([1, 2, 3, 4, 5]);
  expect(now().isAllLoaded).toBe(true);
});

test('a failed later page keeps the rows and is requested again only by retry', () => {
  const { pager, asked, last, ids, now } = open();
  last().answer(rows(1, 3));
  pager.more();
  // Empty options without rows or a count are no answer, so the page counts as failed.
  last().answer(undefined, {}, undefined);
  expect(now()).toMatchObject({ failed: 'more', loading: undefined });
  expect(ids()).toEqual([1, 2, 3]);
  pager.more();
  expect(asked).toHaveLength(2);
  pager.retry();
  // The failed page didn't advance the last loaded page, which is still 1, so the retry asks for 1
  // + 1.
  expect(last().pageNo).toBe(2);
});

test('a first page that fails or times out is a failure, never an empty list', () => {
  const { pager, last, now, ids } = open();
  last().answer();
  expect(now()).toMatchObject({ failed: 'first', hasNoData: false });
  pager.retry();
  jest.advanceTimersByTime(PATIENCE_MS);
  expect(now()).toMatchObject({ failed: 'first', loading: undefined });
  // The response arrives after the timeout.
  last().answer(rows(1, 1));
  // The timeout leaves the load current, so its late answer is accepted and clears the failure.
  expect(ids()).toEqual([1]);
  expect(now().failed).toBeUndefined();
});

test('a refresh ignores the page in flight and keeps the rows when it fails', () => {
  const { pager, asked, last, ids, now } = open();
  last().answer(rows(1, 3));
  pager.more();
  const older = last();
  const onDone = jest.fn();
  pager.reload(true, onDone);
  expect(last()).toMatchObject({ pageNo: 1, refreshing: true });
  // The reload has become the current load, so this answer is dropped.
  older.answer(rows(4, 3));
  expect(ids()).toEqual([1, 2, 3]);
  last().answer();
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(now()).toMatchObject({ loading: undefined, failed: undefined });
  pager.more();
  // The requests were for pages 1, 2, 1 and now 2 again, since page 2 never arrived.
  expect(asked[3].pageNo).toBe(2);
});

test('pages without rows are skipped, however many, while there is more to come', () => {
  const { asked, last, ids } = open();
  // Each empty answer makes the pager ask for the next page before it returns, so `last()` is a
  // new request on each pass: page 1 plus 20 more.
  for (let page = 1; page <= 20; page += 1) last().answer([], { allLoaded: false });
  expect(asked).toHaveLength(21);
  last().answer(rows(1, 1), { allLoaded: true });
  expect(ids()).toEqual([1]);
});

test('lists with one request name queue, and a stopped list releases its turn', () => {
  const first = open('getAnswers');
  const second = open('getAnswers');
  const third = open('getAnswers');
  const other = open('getPosts');
  const asked = () => [first, second, third, other].map(list => list.asked.length);
  // The second and third lists wait behind the first. The other name has a queue of its own.
  expect(asked()).toEqual([1, 0, 0, 1]);
  first.last().answer(rows(1, 1));
  expect(asked()).toEqual([1, 1, 0, 1]);
  // The second list holds the turn at this point, so stopping it starts the third.
  second.pager.stop();
  expect(asked()).toEqual([1, 1, 1, 1]);
  third.last().answer(rows(1, 1));
});

test('a page that is delivered synchronously releases its turn', () => {
  const pager = createPager<Row>({
    // The answer comes while the turn is still being taken, before the pager holds the function
    // that releases it. The pager has to release it afterwards.
    fetchPage: (_pageNo, _refreshing, answer) => answer([], { allLoaded: true, noData: true }),
    keyOf: String,
    pageSize: () => 3,
    requestName: () => 'getEntries',
    onChange: () => {},
  });
  pager.start();
  const next = open('getEntries');
  // If the turn were still held, this list would wait in the queue without a request.
  expect(next.asked).toHaveLength(1);
});

test.each([
  ['a reload', false, [1, 2, 3], undefined],
  ['a reload after a write', true, [], 'first'],
])('rows after %s has failed', (_, isRenewal, left, failed) => {
  const { pager, last, now, ids } = open();
  last().answer(rows(1, 3));
  // Only `renew` marks the rows as outdated, so only its failure clears them and reports `first`.
  // Both calls keep the rows while they load.
  if (isRenewal) pager.renew();
  else pager.reload(true);
  expect(ids()).toEqual([1, 2, 3]);
  last().answer();
  expect(ids()).toEqual(left);
  expect(now().failed).toBe(failed);
});
