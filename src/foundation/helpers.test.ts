import { fromJS } from 'immutable';
import * as helpers from './helpers';

jest.mock('@/platform/buildSettings', () => ({
  buildSettings: { DEMO_LOGIN_PHONE: '10000000001' },
}));

test.each([
  ['abc', 3, 3],
  ['中文', 4, 4],
  ['ＡＢ', 4, 4],
  ['ｱｲ', 2, 2],
  ['ABC', 3, 6],
  ['\u007f', 2, 2],
  [undefined, 0, 0],
])('%s is %i wide, %i with wide capitals', (text, width, wide) => {
  expect(helpers.getStringLength(text)).toBe(width);
  expect(helpers.getStringLength(text, true)).toBe(wide);
});

test.each([
  ['abcdefghijkl', 10, 'abcdefghij...'],
  ['一二三四五六', 10, '一二三四五...'],
  ['ab一二三四五', 10, 'ab一二三四...'],
  ['abc一二三四五', 10, 'abc一二三四...'],
  ['一二三四五', 10, '一二三四五'],
  ['一二三四五六七😀球', 16, '一二三四五六七😀...'],
  ['一二三四五六😀球球', 16, '一二三四五六😀...'],
  ['', 10, ''],
  [null, 10, ''],
  [12345678901, 10, 12345678901],
])('%s cut to %i is %s', (text, width, name) => {
  expect(helpers.getSimplifiedName(text, width)).toBe(name);
});

test('nicknames have 16 units', () => {
  expect(helpers.getSimplifiedNick('一二三四五六七八')).toBe('一二三四五六七八');
  expect(helpers.getSimplifiedNick('一二三四五六七八九')).toBe('一二三四五六七八...');
  expect(helpers.getSimplifiedNick()).toBe('');
  expect(helpers.getSimplifiedName('ABCDEF', 10, true, false)).toBe('ABCDE');
});

test.each([
  [999, '999'],
  [1000, '1,000'],
  ['12.50', '12.50'],
  [1234567.5, '1,234,567.5'],
  [1000.12345, '1,000.12345'],
  [-1234, '-1,234'],
  [-123, '-123'],
  [0, '0'],
  [undefined, '0'],
])('%s with thousands is %s', (value, text) => {
  expect(helpers.numToThousandth(value)).toBe(text);
});

test.each([
  ['13800138000', true],
  [13800138000, true],
  ['16600138000', true],
  ['19900138000', true],
  ['12800138000', false],
  ['138001380001', false],
  ['13800138000\n', false],
  ['', false],
  [undefined, false],
  ['10000000001', true], // the app store reviewers' number
  [10000000001, true],
])('phone number %j: %s', (value, valid) => {
  expect(helpers.isValidPhoneNumber(value)).toBe(valid);
});

test.each(['+86 138 0013 8000', '008613800138000', '138-0013-8000', '１３８００１３８０００'])(
  'the digits of %s',
  text => expect(helpers.phoneDigits(text)).toBe('13800138000'),
);

test('a number whose first two digits are deleted keeps an 86 after them', () => {
  expect(helpers.phoneDigits('861234567')).toBe('861234567');
});

test.each(['+8613800138000', '008613800138000'])('%s can be typed key by key', keys => {
  const text = [...keys].reduce((typed, key) => helpers.phoneDigits(typed + key), '');
  expect(text).toBe('13800138000');
});

test.each([
  ['a.b@c.de', true],
  ['a.b@c.d', false],
  ['"a b"@c.de', true],
  ['a@[10.0.0.1]', true],
  ['a..b@c.de', false],
  ['a b@c.de', false],
  ['a@b@c.de', false],
  ['a@c_d.de', false],
  ['', false],
])('e-mail %s: %s', (text, valid) => {
  expect(helpers.isValidEmail(text)).toBe(valid);
});

test('users', () => {
  const { checkUserInfoPermission, getSexZhFromSexKey } = helpers.UserInfoUtils;
  expect([0, 1, 2, 3, '1', undefined].map(getSexZhFromSexKey)).toEqual([
    '其他',
    '男',
    '女',
    '未知',
    '未知',
    '未知',
  ]);
  const user = { authorities: [{ authority: 'PERM_FORUM_ADMINISTRATION' }] };
  expect(checkUserInfoPermission(user, 'PERM_FORUM_ADMINISTRATION')).toBe(true);
  expect(checkUserInfoPermission(user, 'PERM_CONTEST_ADMINISTRATION')).toBe(false);
  expect(checkUserInfoPermission(undefined, 'PERM_FORUM_ADMINISTRATION')).toBe(false);
});

test('kinds of guess games and mall items', () => {
  const kinds = [1, 2, 3].map(payoutSetting => {
    const game = { category: 3, payoutSetting };
    return [helpers.isCustomGuessGame(game), helpers.isCustomGuessGameWithOdds(game)];
  });
  expect(kinds).toEqual([
    [true, false],
    [true, false],
    [false, true],
  ]);
  expect(helpers.isCustomGuessGame({ category: 1, payoutSetting: 1 })).toBe(false);

  expect(helpers.getSportsGroup({ sportsGroup: { id: 5 }, sportsId: 1 })).toBe(5);
  expect(helpers.getSportsGroup({ sportsId: 23 })).toBe(21);
  expect(helpers.getSportsGroup({})).toBeUndefined();

  const group = (type: number) => ({ purchasableItems: [{ type }], inventoryOnHand: 1 });
  expect(helpers.getPurchasableItemType(group(6))).toBe(1);
  expect(helpers.getPurchasableItemType(group(7))).toBeUndefined();
  expect(helpers.getPurchasableItemType({ type: 6 })).toBe(6);
});

test('Immutable values become plain data, and empty ones the fallback', () => {
  const state = fromJS({ a: { b: { c: [1] } }, zero: 0, text: 'x' }) as never;
  expect(helpers.getAsJSIfNotNull(state, ['a', 'b'])).toEqual({ c: [1] });
  expect(helpers.getAsJSIfNotNull(state)).toEqual({ a: { b: { c: [1] } }, zero: 0, text: 'x' });
  expect(helpers.getAsJSIfNotNull(state, 'text')).toBe('x');
  expect(helpers.getAsJSIfNotNull(state, 'zero', 5)).toBe(5);
  expect(helpers.getAsJSIfNotNull(state, ['a', 'x'], 'none')).toBe('none');
  expect(helpers.getAsJSIfNotNull(undefined, 'a', 'none')).toBe('none');
});

test('a store is observed by identity', () => {
  let state = { value: {} };
  let notify = () => {};
  const unsubscribe = jest.fn();
  const store = {
    getState: () => state,
    subscribe: (listener: () => void) => {
      notify = listener;
      return unsubscribe;
    },
  };
  const onChange = jest.fn();
  expect(helpers.observeStore(store, ({ value }) => value, onChange)).toBe(unsubscribe);
  expect(onChange).toHaveBeenCalledTimes(1);
  state = { ...state };
  notify();
  expect(onChange).toHaveBeenCalledTimes(1);
  state = { value: {} };
  notify();
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(onChange.mock.lastCall[0]).toBe(state.value);
});

describe('double taps', () => {
  test('a call from within the run does nothing; an exception frees the handler', () => {
    const run = jest.fn(() => {
      handler();
      throw new Error('broken');
    });
    const handler: () => unknown = helpers.createDeduplicatedHandler(run);
    expect(handler).toThrow('broken');
    expect(handler).toThrow('broken');
    expect(run).toHaveBeenCalledTimes(2);
  });

  test.each(['resolve', 'reject'] as const)('wait for a promise to %s', async outcome => {
    let settle = () => {};
    const run = jest.fn(
      () =>
        new Promise<void>((resolve, reject) => {
          settle = outcome === 'resolve' ? resolve : reject;
        }),
    );
    const handler = helpers.createDeduplicatedHandlerAsync(run);
    const first = handler();
    await handler();
    expect(run).toHaveBeenCalledTimes(1);
    settle();
    await expect(first).resolves.toBeUndefined();
    handler();
    expect(run).toHaveBeenCalledTimes(2);
  });

  test('a handler that throws is free again at once', async () => {
    const run = jest.fn(() => {
      throw new Error('broken');
    });
    const handler = helpers.createDeduplicatedHandlerAsync(run);
    await Promise.all([handler(), handler()]);
    expect(run).toHaveBeenCalledTimes(2);
  });
});
