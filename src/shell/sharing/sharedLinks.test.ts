import { ContestType } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { init } from '@/foundation/config';
import { createClientConfig } from '@/foundation/startup';
import { buildShareLinkArgs, buildSnapshotShareArgs } from './shareArgs';
import { buildInviteShareArgs, buildWebAppShareArgs, getLeagueShareIconUrl } from './sharedLinks';

jest.mock('@/platform/buildSettings', () => ({
  buildSettings: {
    STATIC_MEDIA_SERVER: 'http://media',
    SHARE_WEB_APP: 'http://web/invite',
    SHARE_WEB_APP_LOGIN: 'http://web/login',
    PRODUCT_HOME_PAGE: 'http://web/home',
    DOWNLOAD_SHORT_LINK: 'http://web/get',
  },
}));

const icons = 'http://media/webcontent/app-share-icons';
const login = 'http://web/login?route=';

beforeAll(() => init(createClientConfig()));

const shareContest = (type: string, contest: object = {}, more: object = {}) =>
  buildWebAppShareArgs({
    type,
    functionName: 'share',
    ...more,
    contest: { contestId: 7, sportsId: 1, contestType: ContestType.Percentage, ...contest },
  });

test.each([
  [true, SportsIdMap.NBA, undefined, 'app-share-nba-60x60.png'],
  [false, SportsIdMap.NBA, undefined, 'app-share-nba-240x240.jpg'],
  [false, SportsIdMap.DOTA2, 0, 'app-share-dota-240x240.jpg'],
  [true, undefined, undefined, 'app-share-icon-60x60.png'],
  [true, SportsIdMap.NBA, 12, 'app-share-guess-60x60.png'],
])('the icon for WeChat %p, league %p, guess game %p', (isWechat, sportsId, game, file) => {
  expect(getLeagueShareIconUrl(isWechat, sportsId, game)).toBe(`${icons}/${file}`);
});

test('a contest keeps its web route whole inside the link', () => {
  expect(shareContest('wechat')).toEqual({
    type: 'news',
    thumbImage: `${icons}/app-share-nba-60x60.png`,
    webpageUrl: `${login}%23%2Fhome%2Fcontestinfo%3Fid%3D7%26sportsId%3D1`,
    title: '有福大家享，一起均分房',
    description: 'NBA均分房',
  });
});

test('a promotion is shared with its own title and picture', () => {
  const own = { title: '欧冠之夜', imageUrl: 'https://x/pic.png' };
  const link = `${login}%23%2Fhome%2Fcontestinfo%3Fid%3D7%26sportsId%3D1`;
  expect(shareContest('weibo', { isPromotion: true }, own)).toMatchObject({
    type: 'image',
    imageUrl: own.imageUrl,
    text: `欧冠之夜  ${link}`,
  });
});

test('the list of guess games follows the route that is configured', () => {
  const list = { tabIdx: 2, sportsGroup: 5 };
  const share = (urlTemplate: string) =>
    buildWebAppShareArgs({
      type: 'qq',
      functionName: 'shareToQQ',
      nick: '阿泽',
      guessGameList: { ...list, urlTemplate },
    });
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the operator's template has them
  expect(share('#/home/games?tab=${tabIdx}&group=${sportsGroup}')).toMatchObject({
    title: '阿泽邀你来竞猜，轻松赢大奖！',
    webpageUrl: `${login}${encodeURIComponent('#/home/games?tab=2&group=5')}`,
  });
  expect(share('')).toBeUndefined();
});

test('an invitation without a code leads to the home page, always with a JPEG', () => {
  expect(buildInviteShareArgs('wechat', 'AB12')).toMatchObject({
    thumbImage: `${icons}/app-share-icon-60x60.jpg`,
    webpageUrl: 'http://web/invite?inviteCode=AB12',
  });
  expect(buildInviteShareArgs('qq')?.webpageUrl).toBe('http://web/home');
});

test.each([
  [52, `${'字'.repeat(52)} ab L`],
  [53, `${'字'.repeat(53)} a... L`],
])('Weibo shows 55 characters before the link (%p and "ab")', (length, text) => {
  const link = { title: '字'.repeat(length), description: 'ab', webpageUrl: 'L' };
  expect(buildShareLinkArgs('weibo', link)?.text).toBe(text);
});

test('WeChat, QQ and Weibo each get their own picture arguments, and Alipay none', () => {
  const path = 'file:///tmp/a.png';
  expect(buildSnapshotShareArgs('wechat', path)).toMatchObject({
    type: 'imageFile',
    thumbImage: path,
    imageUrl: path,
  });
  expect(buildSnapshotShareArgs('qq', path)).toMatchObject({ type: 'image', imageUrl: path });
  expect(buildSnapshotShareArgs('weibo', path)?.text).toMatch(/ #Zembrix http:\/\/web\/get$/);
  expect(buildSnapshotShareArgs('alipay', path)).toBeUndefined();
});
