import { categoriesOf, pagesOf } from './emoji/emojiPages';
import { splitAtLinks } from './messages/splitAtLinks';
import { profileIdOf, readIncoming } from './protocol';

const from = (id: unknown, fields: object) => ({ _id: 'id', user: { _id: id }, ...fields });

test.each<[string, unknown, string[]]>([
  ['nothing', undefined, []],
  ['a plain text', 'hello', []],
  ['a record without a user', { _id: 'id', text: 'a' }, []],
  ['a text that is a record', from(5, { text: { a: 1 } }), []],
  ['an address that is no picture', from(5, { image: 'data:image/svg+xml;utf8,\ud800' }), []],
  ['a huge text', from(5, { text: '字'.repeat(1_000_000) }), ['字'.repeat(500)]],
  ['the echo of an own message', from('12', { text: 'a' }), []],
  [
    'a list, with own and broken records and one without an id',
    [
      from(12, { text: 'old', createdAt: '2024-03-14T10:00:00Z' }),
      null,
      from(5, { _id: undefined, text: 'no id' }),
      from(5, { text: 'new', createdAt: '2024-03-14T19:00:00+08:00' }),
    ],
    ['new', 'old'],
  ],
])('user 12 receives %s', (_, content, texts) => {
  expect(readIncoming(content, 12).map(({ text }) => text)).toEqual(texts);
});

test.each([
  ['12', '球迷', 12],
  [1, '球迷', undefined],
  [12, '系统', undefined],
  [55.5, '客人', undefined],
])('the profile of sender %p named %s is %p', (_id, name, expected) => {
  expect(profileIdOf({ _id, name, avatar: '' })).toBe(expected);
});

test.each([
  [8, [8, 1]],
  [6, [6, 3]],
])('nine emojis at %i a page make pages of %p', (perPage, sizes) => {
  const categories = categoriesOf({ none: [], faces: Array(9).fill({ image: 'a.png' }) });
  expect(pagesOf(categories, perPage).map(({ emojis }) => emojis.length)).toEqual(sizes);
});

test('addresses and phone numbers are links, scores are not', () => {
  const parts = splitAtLinks('看https://a.cn/x?y=1或13800138000，写信a.b@c.cn，比分108-102');
  expect(parts.filter(({ isLink }) => isLink).map(({ words }) => words)).toEqual([
    'https://a.cn/x?y=1',
    '13800138000',
    'a.b@c.cn',
  ]);
});
