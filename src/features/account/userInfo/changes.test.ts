import { getAndValidateData, hasEdits } from './changes';

const user = { id: 1, nick: '赞', sex: 1 };
const badWidth = { problem: '昵称只允许2-8个汉字，4-16个字母或数字' };
const newNick = (nick: string) => ({ data: { avatar: '', nick } });

test.each([
  [{}, { problem: '没有任何修改' }],
  [{ nick: ' 赞 ' }, { problem: '没有任何修改' }],
  [{ nick: '  ', sex: 2 }, { problem: '昵称不可为空' }],
  [{ nick: 'abc' }, badWidth],
  [{ nick: '一二三四五六七八九' }, badWidth],
  [{ nick: '🏀🏀🏀🏀a' }, badWidth],
  [{ nick: ' abcd ' }, newNick('abcd')],
  [{ nick: 'a\u2006b\u2006c' }, badWidth],
  [{ nick: '小赞' }, newNick('小赞')],
  [{ nick: 'abcdefghijklmnop' }, newNick('abcdefghijklmnop')],
  // The stored nick is too short, but an unchanged nick isn't validated.
  [{ sex: 0 }, { data: { avatar: '', nick: '', sex: 0 } }],
  [{ avatar: 'AAAA' }, { data: { avatar: 'AAAA', nick: '' } }],
])('the edits %j give %j', (change, outcome) => {
  const edits = { nick: user.nick, sex: user.sex, avatar: '', ...change };
  expect(getAndValidateData(user, edits)).toStrictEqual(outcome);
});

test('a nick that differs only in the spaces of unfinished pinyin is unchanged', () => {
  const edits = { nick: 'xiao\u2006zan', avatar: '' };
  expect(hasEdits({ id: 1, nick: 'xiaozan' }, edits)).toBe(false);
});

test('a stored nick with such spaces is unchanged until it is edited', () => {
  const stored = { id: 1, nick: 'n\u2006b\u2006a' };
  const edits = { nick: stored.nick, avatar: '' };
  expect(hasEdits(stored, edits)).toBe(false);
  const data = { nick: '', avatar: 'AAAA' };
  expect(getAndValidateData(stored, { ...edits, avatar: 'AAAA' })).toEqual({ data });
});
