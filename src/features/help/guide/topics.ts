/*
 * Holds the topics of the user guide and the route behind each one. The guide page reads
 * `hotQuestions` and `categoryList`, and the menus read `questions` and `esportsScoring`. Topics
 * that occur in several lists are declared once and spread or referenced, so their text and route
 * stay the same everywhere. All of these screens navigate through `openTopic`.
 */
import type { ImageSourcePropType } from 'react-native';
import type { Jump, RouteName } from '@/shell/navigation/routes';
import { icons } from '@/ui/kit/registries/icons';

/**
 * There is no dot before the wildcard, so this covers 'Setting.HowToPlaySubMenu' as well as the
 * 'Setting.HowToPlay.…' pages. A topic with a route outside this group fails to compile.
 */
type HelpRoute = Extract<RouteName, `Setting.HowToPlay${string}`>;

/**
 * `routeParams` is needed where one route serves several sports. Other topics leave it out.
 */
export type Topic = { text: string; jumpUrl: HelpRoute; routeParams?: { sport: string } };
/**
 * `isTinted` makes the menu paint the icon in the prize colour. Leave it out for icons that should
 * keep their own colours.
 */
export type MenuTopic = Topic & { icon: ImageSourcePropType; isTinted?: boolean };

/**
 * For a topic without parameters, `jump` receives undefined as its second argument.
 */
export const openTopic = (jump: Jump, { jumpUrl, routeParams }: Topic) =>
  jump(jumpUrl, routeParams);

/**
 * `as const` keeps the route a literal type. Widened to string, it would no longer fit `HelpRoute`
 * where the result is spread into a topic. The sport must be a key that `scoring` in
 * `../content/scoring` knows, such as 'dota2', or the points page finds no section.
 */
const scoringOf = (sport: string) =>
  ({ jumpUrl: 'Setting.HowToPlay.AboutPoints', routeParams: { sport } }) as const;

const tickets: Topic = { text: '关于点券', jumpUrl: 'Setting.HowToPlay.AboutTicket' };
const coupons: Topic = { text: '关于参赛券', jumpUrl: 'Setting.HowToPlay.AboutCoupon' };
const coins: Topic = { text: '关于金币', jumpUrl: 'Setting.HowToPlay.AboutCoin' };

export const hotQuestions: Topic[] = [
  { text: '什么是范特西？', jumpUrl: 'Setting.HowToPlay.AboutFantasy' },
  { text: '创建阵容的条件是什么？', jumpUrl: 'Setting.HowToPlay.AboutLineup' },
  tickets,
  coupons,
  coins,
];

/**
 * One row of the guide's table: the left cell with its icon, and the topics beside it.
 */
type Category = {
  leftText: string;
  leftIcon: ImageSourcePropType;
  /**
   * Each icon brings its own size, because the pictures differ in proportion.
   */
  iconStyle: { height: number; width: number };
  rightList: Topic[];
};

/**
 * `leftText` is the React key of the row, so it must differ between categories. E-sports has a
 * single entry here that leads to the submenu, while basketball and soccer go straight to their
 * points.
 */
export const categoryList: Category[] = [
  {
    leftText: '名词解释',
    leftIcon: icons.settings.books,
    iconStyle: { height: 25, width: 33 },
    rightList: [tickets, coupons, coins],
  },
  {
    leftText: '竞赛规则',
    leftIcon: icons.settings.competition,
    iconStyle: { height: 33, width: 35 },
    rightList: [
      { text: '篮球竞赛积分规则', ...scoringOf('basketball') },
      { text: '足球竞赛积分规则', ...scoringOf('soccer') },
      { text: '电竞竞赛积分规则', jumpUrl: 'Setting.HowToPlaySubMenu' },
    ],
  },
  {
    leftText: '竞猜规则',
    leftIcon: icons.settings.guess,
    iconStyle: { height: 33, width: 30 },
    rightList: [
      { text: '“火热竞猜”规则', jumpUrl: 'Setting.HowToPlay.AboutGuessGame' },
      { text: '“疯狂竞猜”规则', jumpUrl: 'Setting.HowToPlay.AboutGuessGameOdds' },
      { text: '如何查看竞猜结果?', jumpUrl: 'Setting.HowToPlay.AboutGuessResult' },
    ],
  },
  {
    leftText: '充值问题及商城',
    leftIcon: icons.settings.recharge,
    iconStyle: { height: 25, width: 25 },
    rightList: [
      { text: '充值一般多久到账？', jumpUrl: 'Setting.HowToPlay.AboutRecharge' },
      { text: '商城兑换注意事项', jumpUrl: 'Setting.HowToPlay.AboutMallExchange' },
    ],
  },
];

/**
 * The spread supplies text and route, and the icon is added here because the guide page shows the
 * same topics without one.
 */
export const questions: MenuTopic[] = [
  { icon: icons['ticket-gold'], ...tickets },
  { icon: icons['coin-gold'], ...coins },
  { icon: icons['coupon-yellow'], ...coupons },
  { icon: icons['about-tags'], text: '标签都是什么意思', jumpUrl: 'Setting.HowToPlay.AboutTags' },
  { icon: icons.lineup, text: '创建阵容需要什么条件？', jumpUrl: 'Setting.HowToPlay.AboutLineup' },
  {
    icon: icons.guess,
    isTinted: true,
    text: '火热竞猜的规则是什么？',
    jumpUrl: 'Setting.HowToPlay.AboutGuessGame',
  },
  {
    icon: icons.guessWithOdds,
    text: '疯狂竞猜的规则是什么？',
    jumpUrl: 'Setting.HowToPlay.AboutGuessGameOdds',
  },
  {
    icon: icons['basketball-white'],
    isTinted: true,
    text: '篮球评分规则是什么？',
    ...scoringOf('basketball'),
  },
  {
    icon: icons.soccerball,
    isTinted: true,
    text: '足球联赛评分规则是什么？',
    ...scoringOf('soccer'),
  },
  { icon: icons.esports, isTinted: true, text: '电竞规则', jumpUrl: 'Setting.HowToPlaySubMenu' },
  {
    icon: icons.createContest,
    isTinted: true,
    text: '自建竞赛的规则',
    jumpUrl: 'Setting.HowToPlay.AboutCustomizeContest',
  },
  { icon: icons['ranking-gold'], text: '什么是荣耀榜', jumpUrl: 'Setting.HowToPlay.AboutRanking' },
  {
    icon: icons['celeb-room-icon'],
    text: '什么是挑战赛',
    jumpUrl: 'Setting.HowToPlay.AboutCelebRoom',
  },
];

/**
 * All three share one route and differ in the sport parameter.
 */
export const esportsScoring: MenuTopic[] = [
  { icon: icons.home.leagueLol, text: '英雄联盟评分规则', ...scoringOf('lol') },
  { icon: icons.home.leagueDota, text: 'DOTA2评分规则', ...scoringOf('dota2') },
  { icon: icons.home.leagueKog, text: '王者荣耀评分规则', ...scoringOf('kog') },
];
