import { encodeValue, fillPath } from './addresses';
import { buildRequest, getFriendlyHttpErrorMessage } from './httpCore';
import { exListViewFetchDataAction } from './paging';
import type { FetchOptions, RequestPayload } from './requestTypes';
import {
  emptyMemoryCache,
  generateCacheKey,
  getFromCache,
  putInCache,
  removeCacheValues,
} from './responseCache';

const cases: [name: string, url: string, options: FetchOptions, sent: string][] = [
  [
    'drops what is missing and joins lists',
    'u',
    { body: { a: 1, b: undefined, c: null, d: [1, 2], e: 0, f: false, g: '' } },
    'GET u?a=1&d=1,2&e=0&f=false&g=',
  ],
  ['appends to a query', 'u?x=1', { body: { a: 1 } }, 'GET u?x=1&a=1'],
  ['leaves a bare sign for an empty query', 'u', { body: { a: null } }, 'GET u?'],
  [
    'sends query values raw',
    'u',
    { body: { expand: 'a b&pageNo=2' } },
    'GET u?expand=a b&pageNo=2',
  ],
  [
    'turns the body of a DELETE into a query',
    'u',
    { method: 'delete', body: { a: 1 } },
    'DELETE u?a=1',
  ],
  ['sends a record as JSON', 'u', { method: 'put', body: { a: 1, b: undefined } }, 'PUT u {"a":1}'],
  ['sends a text unchanged', 'u', { method: 'patch', body: 'a=1&b=2' }, 'PATCH u a=1&b=2'],
  ['sends nothing for no body', 'u', { method: 'post' }, 'POST u'],
];

test.each(cases)('a request %s', (_, url, options, sent) => {
  const { fetchUrl, fetchOptions } = buildRequest(url, options);
  const { method, body } = fetchOptions;
  expect([method, fetchUrl, body].filter(Boolean).join(' ')).toBe(sent);
});

test('the token replaces a given header, and the flags are not sent', () => {
  const headers = { 'Content-Type': 'text/plain', Authorization: 'old' };
  const options = { headers, Authorization: 'Bearer t', requireAuthToken: true };
  expect(buildRequest('u', options).fetchOptions).toEqual({
    method: 'GET',
    headers: {
      'Accept-Language': 'zh-cn,zh',
      'Content-Type': 'text/plain',
      Authorization: 'Bearer t',
    },
  });
});

test.each([
  [304, 'x', undefined],
  [401, 'x', '您的账号异常，请重新登录'],
  [404, 'x', '请稍后再试'],
  [503, 'x', '系统繁忙，请稍后再试'],
  [499, 'x', 'x'],
  [400, '', '请求失败，请重试'],
  [undefined, undefined, '请求失败，请重试'],
])('status %s with the message %j reads %j', (status, message, text) => {
  expect(getFriendlyHttpErrorMessage(status, message)).toBe(text);
});

test('a path value can not escape its URL segment', () => {
  expect(fillPath('/a/{x}/b{y}', { x: 'id_1-2.3:4,5', y: 7 })).toBe('/a/id_1-2.3:4,5/b7');
  expect(fillPath('/a/{x}', { x: '../b?c#d&e' })).toBe('/a/..%2Fb%3Fc%23d%26e');
  expect(encodeValue('a&phone=138 (1)')).toBe('a%26phone%3D138%20%281%29');
  for (const x of ['', '.', '..', undefined]) expect(() => fillPath('/a/{x}', { x })).toThrow();
});

test('cached responses expire, and are dropped by the whole name of their request', () => {
  emptyMemoryCache();
  expect(generateCacheKey('get', 'u/a_b_c', '{"d_e":1}')).toBe('get:::u/a|||b_c{"d_e":1}');
  putInCache('getGames:::u', 1);
  putInCache('getGamesOfDay:::u', 2);
  putInCache('late:::u', 3, 0);
  removeCacheValues('getGames');
  expect(['getGames:::u', 'getGamesOfDay:::u', 'late:::u'].map(getFromCache)).toEqual([
    undefined,
    2,
    undefined,
  ]);
});

test('a paged list gets rows and total of a page, and neither of one that failed', () => {
  const sent: RequestPayload<{ pageNo: number }, string[]>[] = [];
  const answer = jest.fn();
  const request = (payload: (typeof sent)[0]) => sent.push(payload);
  exListViewFetchDataAction(request, { pageNo: 2 }, ({ res }) => res, answer);
  const result = { ok: true as const, status: 200, headers: { totalCount: 9 }, res: ['a'] };
  sent[0].onSuccess?.callback?.({ ...result, fetchUrl: 'u' });
  sent[0].onFailure?.callback?.({ ok: false });
  expect(sent[0].pageNo).toBe(2);
  expect(answer.mock.calls).toEqual([
    [['a'], {}, 9],
    [undefined, {}],
  ]);
});
