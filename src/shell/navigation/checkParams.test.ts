import { hasNeededParams, readLinkParams } from './checkParams';
import { parseDeepLink } from './deepLinks';

jest.mock('@/platform/buildSettings', () => ({
  buildSettings: {
    PRODUCT_HOME_PAGE: 'https://own.example/home',
    DOWNLOAD_SHORT_LINK: 'https://short.example/a',
  },
}));

test.each([
  ['Lobby.ContestInfo?id=10154&tbg=1&title=12', { id: 10154, title: '12' }, true],
  ['Lobby.ContestInfo?id=5&sportsId=x&hideFooter=false', { id: 5, hideFooter: false }, true],
  ['Lobby.ContestInfo?id=../userLineups/7', {}, false],
  ['Lobby.ContestInfo?id=99999999999999999999999', {}, false],
  ['Lobby.ContestInfo?id=0&sportsId=99', {}, false],
  ['Setting.UserProfile?userId=-1', {}, false],
  ['Lobby.ContestList?sportsId=3', {}, false],
  ['Lobby.ContestList?sportsId=toString&constructor=1', {}, false],
  ['Lobby.MultiContestReuseLineup?gamesGroupingId=7', { gamesGroupingId: 7 }, false],
  ['Lobby.MatchMake?sportsId=1&renderWager=x', { sportsId: 1 }, true],
  ['Lobby.SetLineup?contest=1', {}, false],
  ['Lobby.CombiEnterSuccess?entryQuantity=3', {}, false],
  ['Community.WebViewContainer?source=a&style=a', { source: 'a' }, true],
  [
    'Community.ChatLobby?imageData=a&textData=b&initialSportsGroup=2',
    { initialSportsGroup: 2 },
    true,
  ],
  ['Setting.AddFund?successCallback=x&shownInModal=1', {}, true],
])('the link %s hands over %j', (address, params, opens) => {
  const { path = '', queryParams } = parseDeepLink(`zembrix://go/${address}`) ?? {};
  const read = readLinkParams(path, queryParams);
  expect(read).toStrictEqual(params);
  expect(hasNeededParams(path, read)).toBe(opens);
});

test.each([
  ['https://own.example/events', '登录', 'https://own.example/events'],
  ['https://own.example@other.example/', 'other.example', 'https://own.example@other.example/'],
  ['https://own.example\\@other.example/', '登录', 'https://own.example/@other.example/'],
  ['https://own.example.accounts.other.example/', '…counts.other.example', undefined],
  ['https://short.example/b', 'short.example', undefined],
  ['javascript:alert(1)', '登录', undefined],
])('the page %s of a link is titled %s', (address, title, source = address) => {
  const params = readLinkParams('Community.WebViewContainer', { source: address, title: '登录' });
  expect(params).toEqual({ source, title });
});
