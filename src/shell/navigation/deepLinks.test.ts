import { parseDeepLink } from './deepLinks';

const webRoute = (route: string) => `https://web.example/login?route=${encodeURIComponent(route)}`;

test.each([
  ['zx://go/Setting.PointsMall', { action: 'go', path: 'Setting.PointsMall' }],
  [
    'zx://jump/Lobby.ContestInfo?id=007&a=abc&b=12ab&c=-3&d=0x1f&flag&e=1=2?x=1',
    {
      action: 'jump',
      path: 'Lobby.ContestInfo',
      queryParams: { id: 7, a: 'abc', b: 12, c: -3, d: 31, e: 1 },
    },
  ],
  ['zx://go/one/two', { action: 'go', path: 'one/two' }],
  [
    `zx://jump/x?route=${encodeURIComponent('#/home/contestinfo?id=5&sportsId=1')}`,
    { action: 'go', path: 'lobby.contestinfo', queryParams: { id: 5, sportsId: 1 } },
  ],
  [webRoute('#/home'), { action: 'go', path: 'lobby' }],
  ['zx://go', undefined],
  ['zx://go/', undefined],
  ['no link', undefined],
  ['zx://go/x?route=%E0%A4%A', undefined],
  [null, undefined],
])('reads %s', (url, link) => {
  expect(parseDeepLink(url)).toEqual(link);
});
