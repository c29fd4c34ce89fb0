/*
 * Builds the base configuration, the carousel and the emoji sets. `appConfig` makes its object
 * from the world's scene, clock and season, while `carousel` and `emojis` are built once when the
 * module loads. Picture and web addresses begin with `HOST`, so they become usable only when
 * `send` puts in the caller's origin.
 */
import type { AppConfigFile, CarouselConfig, EmojiSet } from '@/foundation/records';
import { DAY } from '../core/clock';
import { HOST } from '../core/http';
import { emojiGrounds, emojiNames } from '../pictures/gallery';
import type { World } from '../world/world';
import { scoring } from './scoring';
import { contestTags } from './tags';

/**
 * `send` replaces the placeholder in JSON replies only; in a `File` or `Redirect` it would go out
 * as it is.
 */
const picture = (name: string) => `${HOST}/pictures/${name}.png`;

const release = { version: '1.0.0', inReviewVersion: '0.0.1', updateUrl: `${HOST}/web/get` };

/** Each forum section maps to a post tag. */
const forumSections = [
  { sectionName: 'basketball', tag: { id: 39, name: '篮球' } },
  { sectionName: 'soccer', tag: { id: 36, name: '足球' } },
  { sectionName: 'eSports', tag: { id: 37, name: '电竞' } },
  { sectionName: 'editorsChoice', tag: { id: 38, name: '精选' } },
];

const startUpAds = [
  {
    url: picture('splash/season'),
    countDown: 5,
    jumpWebUrl: `${HOST}/web/ad`,
    jumpWebUrlButtonText: '去看看',
  },
  { url: picture('splash/cup'), countDown: 4 },
];

/** The base configuration. Only the demo scene has start-up alerts and ads. */
export function appConfig({ scene, clock, season }: World): AppConfigFile {
  const isDemo = scene === 'demo';
  // `release`, `startUpAds` and `forumSections` are shared by the results of all calls, so changes
  // belong in a copy, not in these objects. The alert's times pass through `clock.iso`, which
  // takes off the clock's lead: after a skip of three hours they come out three hours earlier, and
  // an object built before the skip still holds the old times. The escaped `\${id}` stays in the
  // links as text, whereas `HOST` is filled in here.
  return {
    platforms: { ANDROID: release, IOS: release },
    alerts: isDemo
      ? [
          {
            id: 'welcome',
            text: '欢迎来到 Zembrix！今晚的比赛即将开始，快去组建你的阵容吧。',
            textButton: '知道了',
            textBubble: '公告',
            maxSnoozeCount: 1,
            delaySeconds: 3600,
            startDateUtc: clock.iso(season.origin - DAY),
            endDateUtc: clock.iso(season.origin + 30 * DAY),
          },
        ]
      : [],
    ads: { startApp: isDemo ? startUpAds : [] },
    scoring: Object.fromEntries(
      Object.entries(scoring).map(([key, rows]) => [
        key,
        rows.map(([label, points]) => [label, points]),
      ]),
    ),
    promotionContestTags: {
      [contestTags.champions.name]: {
        theme: 'light',
        shareTitle: '冠军之路，等你来战',
        shareImageUrl: picture('covers/share'),
        opponentAvatarUrl: picture('people/2001'),
      },
      [contestTags.carnival.name]: { theme: 'dark', shareTitle: '全明星嘉年华' },
      [contestTags.midnight.name]: { theme: 'dark', hidePrizeBox: true },
    },
    uiLayout: {
      sportsOrder: { homePage: [1, 5, 21] },
      scoreboard: { contestListAfterInDays: { 11: 3 } },
      communityForumSections: forumSections,
    },
    general: {
      // biome-ignore-start lint/suspicious/noTemplateCurlyInString: the app fills these placeholders
      sharedPostLink: `${HOST}/web/posts/\${id}`,
      sharedNewsLink: `${HOST}/web/news/\${id}`,
      sharedGuessGameListRoute:
        '#/home/guessgamelist?initialTabIdx=${tabIdx}&initialSportsGroup=${sportsGroup}',
      // biome-ignore-end lint/suspicious/noTemplateCurlyInString: the app fills these placeholders
      shareToWeiboDefaultImageUrl: picture('covers/share'),
      shareDefaultAppIconUrl: `${HOST}/webcontent/app-share-icons/app-share-icon-60x60.png`,
      inviteBanner: picture('covers/invite'),
      useZembrixMall: true,
      showLaligaPromotionButton: isDemo,
      showLaligaPromotionButtonImage: picture('covers/laliga'),
      showFIFAWorldCupPromotionButton: isDemo,
      showFIFAWorldCupPromotionButtonImage: picture('covers/worldcup'),
    },
    officialContactInfo: { aboutUs: { QQ: '000000001' }, customerService: { QQ: '000000002' } },
  };
}

/**
 * Depends on neither scene nor clock, so one object fits every world. An entry leads either to a
 * screen through `appRoute` or to a web page through `externalLink`.
 */
export const carousel: CarouselConfig = {
  lobby: [
    {
      imageUrl: picture('banners/basketball'),
      title: '今夜篮球嘉年华',
      appRoute: { route: 'Lobby.ContestList', param: { sportsId: 1 } },
    },
    {
      imageUrl: picture('banners/guess'),
      title: '每日竞猜',
      appRoute: { route: 'Lobby.GuessGameList' },
    },
    {
      imageUrl: picture('banners/invite'),
      title: '邀请好友',
      hiddenInReviewVersion: true,
      appRoute: { route: 'Setting.ShareDetail', requireLogin: true },
    },
    {
      imageUrl: picture('banners/esports'),
      title: '电竞战队争霸',
      externalLink: { url: `${HOST}/web/ad` },
    },
  ],
};

/**
 * A set's position picks both its first name and its length: the second set starts at index 1 and
 * takes 8. Doubling the names lets a slice run past the end of the list and begin again. There are
 * lengths for three sets; a fourth would get `NaN` as its end and come out empty.
 */
export const emojis: EmojiSet = Object.fromEntries(
  Object.keys(emojiGrounds).map((set, i) => [
    set,
    // The sets differ in length, so that some need more than one page.
    [...emojiNames, ...emojiNames]
      .slice(i, i + [13, 8, 6][i])
      .map(name => ({ image: picture(`emojis-${set}/${name}`) })),
  ]),
);
