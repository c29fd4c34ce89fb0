/*
 * Registers the app's screens: each route gets the look of its frame, the behaviour of its base
 * screen and a function that fetches its component. Titles, styles and buttons can be read at
 * once, while the component arrives only after `load` has been called and its promise resolves.
 * The route list, the tab list and the lookup are computed once, when the module is evaluated, so
 * a route added to the table later wouldn't appear in them. Code that holds a typed route goes
 * through `entryOf`; a name that arrives as an arbitrary value goes through `getRoute`, which may
 * find nothing.
 */
import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { communityScreensIndex } from '@/features/community/communityScreensIndex';
import { friendsScreensIndex } from '@/features/community/friends/friendsScreensIndex';
import { guessGameScreensIndex } from '@/features/guessgame/guessGameScreensIndex';
import { myGuessGameScreensIndex } from '@/features/guessgame/mine/myGuessGameScreensIndex';
import { lottoScreensIndex } from '@/features/lotto/lottoScreensIndex';
import { myContestsScreensIndex } from '@/features/mycontests/myContestsScreensIndex';
import { newsScreensIndex } from '@/features/news/newsScreensIndex';
import { rankingScreenIndex } from '@/features/news/ranking/rankingScreenIndex';
import { settingScreensIndex } from '@/features/settingScreensIndex';
import { I18n } from '@/foundation/translations';
import type { NavigatorButtons, NavigatorStyle } from '@/platform/navigation/types';
import { icons } from '@/ui/kit/registries/icons';
import { colors } from '@/ui/kit/theme';
import type { RouteName, ScreenProps } from './routes';

/** Per-route overrides of the base screen's style and behaviour. */
export type NavPreset = {
  screenBackgroundColor?: string;
  statusBarDarkColorScheme?: boolean;
  /** Also sends the Android back key to the screen as the button event "backPress". */
  disabledBackGesture?: boolean;
  /**
   * Concerns the button only. Without `disabledBackGesture` the user can still leave by gesture,
   * which is why `noBack` sets both.
   */
  backButtonHidden?: boolean;
  /** The base screen renders neither the loading mask nor the toast. */
  silent?: boolean;
};

/**
 * `R` ties the component behind `load` to the parameters of its own route, so a component
 * registered under the wrong route fails to compile if it requires a prop the route doesn't have.
 * `load` is the only required field. An entry can do without a `title` because `Jump` takes one
 * with the parameters of any route.
 */
export type ScreenTreeEntry<R extends RouteName = RouteName> = {
  title?: string;
  /**
   * Puts the route into `tabNames`. The type doesn't demand a label and the two pictures along
   * with it, so a new tab that lacks them still compiles.
   */
  isTab?: boolean;
  /** The tab's screen is loaded and mounted when it is first selected, not at start-up. */
  isDeferred?: boolean;
  tabLabel?: string;
  inactivePng?: ImageSourcePropType;
  activePng?: ImageSourcePropType;
  /**
   * Meant for the base screen, whereas `style` goes to the navigator's frame. A screen with a
   * visible bar therefore needs its colours in both places to match, as `Lobby.CombiPickSingle`
   * does with `lightDarkText` and `whiteBar`.
   */
  nav?: NavPreset;
  /** Declared here because the frame renders before the screen's code has loaded. */
  style?: NavigatorStyle;
  /**
   * Buttons carry an `id` and no handler. The id is what ties a button to the code that reacts to
   * it, so it can't be renamed here alone.
   */
  buttons?: NavigatorButtons;
  /** Imports the screen's component lazily. */
  load: () => Promise<ComponentType<ScreenProps<R>>>;
};

/**
 * The presets are shared by reference between entries, so changing one in place would alter every
 * screen that uses it. Entries that need more spread presets into a new object, as in `{ ...dark,
 * ...noBack }`, where the order doesn't matter because the two have no key in common.
 */
const dark: NavPreset = { screenBackgroundColor: colors.dark.ground };
const light: NavPreset = { screenBackgroundColor: colors.light.card };
const lightDarkText: NavPreset = { ...light, statusBarDarkColorScheme: true };
/**
 * Closes both ways back. `Lobby.CombiEnterSuccess` and `Lobby.ContestEnterSuccess` use it: they
 * follow a completed entry, so the way on has to come from the screen's own controls.
 */
const noBack: NavPreset = { disabledBackGesture: true, backButtonHidden: true };
/**
 * Leaves the back button setting alone. The screen also receives the Android back key as an event,
 * so an editor such as a lineup builder can react to it.
 */
const noBackGesture: NavPreset = { disabledBackGesture: true };

/** For a screen that renders its own nav bar. */
const ownBar: NavigatorStyle = { navBarHidden: true };
/**
 * Colours the native bar instead of hiding it. The background equals the screen colour of `light`,
 * so bar and content match. Other style keys can be added by spreading, as `Community.Post` does
 * to drop the border.
 */
const whiteBar: NavigatorStyle = {
  navBarBackgroundColor: colors.light.card,
  navBarTextColor: colors.light.text,
  navBarButtonColor: colors.light.text,
};

/**
 * A whole group of labels, read once during module evaluation. The strings are copied into the
 * table below, so a later change of language doesn't reach the titles and tab labels. `PointsMall`
 * in it belongs to no tab: it titles two screens under `Setting`.
 */
const tabBar = I18n.t('tabBar');

/** Every screen of the app by route, in the order of the tabs. */
export const ScreenTree: { [R in RouteName]: ScreenTreeEntry<R> } = {
  Lobby: {
    isTab: true,
    tabLabel: tabBar.Lobby,
    inactivePng: icons.TabBar.lobby,
    activePng: icons.TabBar['lobby-active'],
    nav: dark,
    style: { ...ownBar, statusBarColor: colors.grounds.night },
    // `import()` sits inside a function, so building the table doesn't evaluate the module; the
    // first call does, and further calls resolve to the same module. The path has to stay a string
    // literal for the bundler to find it. A failed import rejects the returned promise, which
    // leaves handling it to the caller of `load`.
    load: () => import('@/features/lobby/home/LobbyHome').then(m => m.LobbyHome),
  },
  'Lobby.ContestList': {
    style: ownBar,
    load: () =>
      import('@/features/lobby/contestList/ContestAndGuessList').then(m => m.ContestAndGuessList),
  },
  'Lobby.GuessGameList': {
    title: '竞猜',
    nav: lightDarkText,
    style: ownBar,
    load: guessGameScreensIndex.GuessGameList,
  },
  'Lobby.MultiContestReuseLineup': {
    title: '匹配其它竞赛',
    buttons: { rightButtons: [{ id: 'go-lobby', title: '去大厅' }] },
    // No nav bar style is given, so the native bar shows the title and the go-lobby button. Hiding
    // the bar with `ownBar` would hide the button as well.
    load: () =>
      import('@/features/lineup/multi/MultiContestReuseLineup').then(
        m => m.MultiContestReuseLineup,
      ),
  },
  'Lobby.ContestInfo': {
    nav: light,
    style: ownBar,
    load: () => import('@/features/lobby/contestInfo/ContestInfo').then(m => m.ContestInfo),
  },
  'Lobby.GuessGameInfo': {
    title: '竞猜',
    nav: lightDarkText,
    style: ownBar,
    load: guessGameScreensIndex.GuessGameInfo,
  },
  'Lobby.CombiPickSingle': {
    nav: lightDarkText,
    style: whiteBar,
    load: guessGameScreensIndex.CombiPickSingle,
  },
  'Lobby.CombiDetail': {
    nav: lightDarkText,
    style: ownBar,
    load: guessGameScreensIndex.CombiDetail,
  },
  'Lobby.CombiEnterSuccess': {
    nav: { ...lightDarkText, ...noBack },
    style: whiteBar,
    load: guessGameScreensIndex.CombiEnterSuccess,
  },
  'Lobby.GuessGameAnswerUserList': {
    title: '本轮竞猜',
    nav: lightDarkText,
    style: ownBar,
    load: guessGameScreensIndex.GuessGameAnswerUserList,
  },
  'Lobby.UserDefinedContestInfo': {
    nav: light,
    style: ownBar,
    load: () =>
      import('@/features/lobby/matchMake/UserDefinedContestInfo').then(
        m => m.UserDefinedContestInfo,
      ),
  },
  'Lobby.SetLineup': {
    nav: noBackGesture,
    style: ownBar,
    // The native bar is hidden and the back gesture is off, so leaving depends on the screen's own
    // bar and on its handling of "backPress".
    load: () => import('@/features/lineup/builder/SetLineup').then(m => m.SetLineup),
  },
  'Lobby.MatchMakeSetLineup': {
    nav: noBackGesture,
    style: ownBar,
    load: () =>
      import('@/features/lineup/builder/MatchMakeSetLineup').then(m => m.MatchMakeSetLineup),
  },
  'Lobby.PlayerSelector': {
    nav: light,
    style: ownBar,
    load: () => import('@/features/lineup/builder/PlayerSelector').then(m => m.PlayerSelector),
  },
  'Lobby.ReuseLineup': {
    title: '选择已有阵容',
    load: () => import('@/features/lineup/saved/ReuseLineup').then(m => m.ReuseLineup),
  },
  'Lobby.ReplaceLineup': {
    title: '阵容列表',
    load: () => import('@/features/lineup/saved/ReplaceLineup').then(m => m.ReplaceLineup),
  },
  'Lobby.ContestEnterSuccess': {
    title: '创建阵容',
    nav: { ...dark, ...noBack },
    buttons: {
      rightButtons: [
        { id: 'share', label: '分享', icon: icons.navbar.share, disableIconTint: true },
      ],
    },
    load: () =>
      import('@/features/lineup/success/ContestEnterSuccess').then(m => m.ContestEnterSuccess),
  },
  'Lobby.MatchMake': {
    nav: light,
    style: ownBar,
    load: () => import('@/features/lobby/matchMake/MatchMake').then(m => m.MatchMake),
  },
  'Lobby.SportsEntry': {
    title: '选择比赛类型',
    load: () => import('@/features/lobby/sportPicker/SportsEntry').then(m => m.SportsEntry),
  },
  'Lobby.Lotto': {
    title: '范特西超级乐透-NBA6人',
    nav: dark,
    style: ownBar,
    load: lottoScreensIndex.Lotto,
  },
  'Lobby.LottoDetail': {
    title: '范特西超级乐透-NBA6人',
    nav: dark,
    style: ownBar,
    load: lottoScreensIndex.LottoDetail,
  },
  'Lobby.LottoHistory': {
    title: '全部最佳阵容',
    nav: light,
    load: lottoScreensIndex.LottoHistory,
  },
  'Lobby.LottoHistoryDetail': {
    nav: dark,
    style: ownBar,
    load: lottoScreensIndex.LottoHistoryDetail,
  },

  MyContests: {
    isTab: true,
    tabLabel: tabBar.MyContests,
    title: tabBar.MyContests,
    inactivePng: icons.TabBar.myContests,
    activePng: icons.TabBar['myContests-active'],
    nav: dark,
    style: ownBar,
    load: myContestsScreensIndex.MyContestsHome,
  },
  'MyContests.LiveContest': {
    style: ownBar,
    load: myContestsScreensIndex.LiveContest,
  },
  'MyContests.MyGuessGameInfo': {
    nav: lightDarkText,
    style: ownBar,
    load: myGuessGameScreensIndex.MyGuessGameInfo,
  },
  'MyContests.EditUserContest': {
    nav: noBackGesture,
    style: ownBar,
    load: myContestsScreensIndex.EditUserContest,
  },
  'MyContests.EditUserDefinedUserContest': {
    nav: noBackGesture,
    style: ownBar,
    load: myContestsScreensIndex.EditUserDefinedUserContest,
  },

  News: {
    isTab: true,
    tabLabel: tabBar.News,
    title: tabBar.News,
    inactivePng: icons.TabBar.fantasy,
    activePng: icons.TabBar['fantasy-active'],
    nav: dark,
    isDeferred: true,
    buttons: {
      rightButtons: [
        { id: 'calendar', label: '比赛日程', icon: icons.navbar.calender, disableIconTint: true },
      ],
    },
    load: newsScreensIndex.NewsHome,
  },
  'News.SportsSchedule': {
    title: '比赛日程',
    nav: dark,
    load: newsScreensIndex.SportsSchedule,
  },

  Community: {
    isTab: true,
    tabLabel: '社区',
    title: tabBar.Community,
    inactivePng: icons.TabBar.community,
    activePng: icons.TabBar['community-active'],
    nav: dark,
    style: ownBar,
    load: communityScreensIndex.CommunityLobby,
  },
  'Community.Section': {
    nav: dark,
    load: communityScreensIndex.Section,
  },
  'Community.Post': {
    nav: lightDarkText,
    style: { ...whiteBar, navBarNoBorder: true },
    load: communityScreensIndex.Post,
  },
  'Community.CreatePost': {
    title: '发帖',
    nav: { ...lightDarkText, ...noBackGesture },
    style: ownBar,
    load: communityScreensIndex.CreatePost,
  },
  'Community.SelectTag': {
    title: '选择标签',
    load: communityScreensIndex.SelectTag,
  },
  'Community.Ranking': {
    title: '荣耀榜',
    nav: dark,
    style: ownBar,
    load: rankingScreenIndex.Ranking,
  },
  'Community.WebViewContainer': {
    style: ownBar,
    // The path is relative because the container belongs to the shell, not to a feature. The
    // `Community.` prefix only names the route and says nothing of where the file lives.
    load: () => import('../screen/WebViewContainer').then(m => m.WebViewContainer),
  },
  'Community.Friends': {
    title: '我的好友',
    load: friendsScreensIndex.Friends,
  },
  'Community.FriendsRequest': {
    title: '好友请求',
    buttons: {
      rightButtons: [{ id: 'clear-all', testID: 'clear-all', title: '清空', buttonFontSize: 13 }],
    },
    load: friendsScreensIndex.FriendsRequest,
  },
  'Community.MyContacts': {
    title: '通讯录好友',
    load: friendsScreensIndex.MyContacts,
  },
  'Community.CreateCustomContest': {
    title: '创建竞赛',
    load: () =>
      import('@/features/community/contests/creation/CreateCustomContest').then(
        m => m.CreateCustomContest,
      ),
  },
  'Community.CustomContestsLobby': {
    title: '好友赛事',
    load: () =>
      import('@/features/community/contests/CustomContestsLobby').then(m => m.CustomContestsLobby),
  },
  'Community.PickFriends': {
    title: '我的好友',
    load: () =>
      import('@/features/community/contests/pickers/PickFriends').then(m => m.PickFriends),
  },
  'Community.PickSport': {
    title: '选择比赛类型',
    // Same title as `Lobby.SportsEntry` but another component, so a title doesn't identify a
    // screen. This one can hand the chosen sport to its opener through `onSetupRoomPress`.
    load: () => import('@/features/community/contests/pickers/PickSport').then(m => m.PickSport),
  },
  'Community.SearchResult': {
    title: '搜索用户',
    load: friendsScreensIndex.SearchResult,
  },
  'Community.ChatLobby': {
    title: '热聊区',
    nav: { ...lightDarkText, ...noBackGesture },
    style: ownBar,
    load: () => import('@/features/community/chat/ChatLobby').then(m => m.ChatLobby),
  },

  Setting: {
    isTab: true,
    tabLabel: tabBar.Setting,
    inactivePng: icons.TabBar.me,
    activePng: icons.TabBar['me-active'],
    nav: dark,
    style: { ...ownBar, statusBarColor: colors.grounds.panel },
    load: settingScreensIndex.SettingHome,
  },
  'Setting.Feedbacks': {
    title: '用户反馈',
    nav: light,
    load: settingScreensIndex.Feedbacks,
  },
  'Setting.AboutUs': {
    title: '关于我们',
    nav: dark,
    load: settingScreensIndex.AboutUs,
  },
  'Setting.AccountRecord': {
    title: '明细',
    nav: light,
    style: ownBar,
    load: settingScreensIndex.AccountRecord,
  },
  'Setting.AddFund': {
    title: '充值',
    nav: light,
    buttons: { rightButtons: [{ id: 'bill-record', label: '账单', icon: icons.billrecord }] },
    load: settingScreensIndex.AddFund,
  },
  'Setting.AddFund.BillRecord': {
    title: '账单',
    load: settingScreensIndex.BillRecord,
  },
  'Setting.DuibaMall': {
    title: tabBar.PointsMall,
    nav: light,
    style: ownBar,
    load: settingScreensIndex.DuibaMall,
  },
  'Setting.PointsMall': {
    title: tabBar.PointsMall,
    nav: light,
    buttons: { rightButtons: [{ id: 'mall-record', title: '兑换记录', buttonFontSize: 13 }] },
    load: settingScreensIndex.Mall,
  },
  'Setting.PointsMall.MallDetail': {
    nav: { statusBarDarkColorScheme: true },
    style: ownBar,
    load: settingScreensIndex.MallDetail,
  },
  'Setting.PointsMall.MallForm': {
    title: '确认兑换',
    load: settingScreensIndex.MallForm,
  },
  'Setting.PointsMall.MallConfirm': {
    title: '确认兑换',
    load: settingScreensIndex.MallConfirm,
  },
  'Setting.PointsMall.MallResult': {
    title: '兑换结果',
    nav: noBackGesture,
    style: ownBar,
    load: settingScreensIndex.MallResult,
  },
  'Setting.PointsMall.MallRecord': {
    title: '兑换记录',
    style: ownBar,
    load: settingScreensIndex.MallRecord,
  },
  'Setting.PointsMall.MallRecordDetail': {
    title: '记录详情',
    load: settingScreensIndex.MallRecordDetail,
  },
  'Setting.HowToPlay': {
    title: '用户指南',
    nav: light,
    style: ownBar,
    load: settingScreensIndex.HowToPlay,
  },
  'Setting.HowToPlay.AboutCelebRoom': {
    title: '什么是挑战赛',
    load: settingScreensIndex.AboutCelebRoom,
  },
  'Setting.HowToPlay.AboutCoin': {
    title: '关于金币',
    load: settingScreensIndex.AboutCoin,
  },
  'Setting.HowToPlay.AboutGuessGame': {
    title: '竞猜规则',
    load: settingScreensIndex.AboutGuessGame,
  },
  'Setting.HowToPlay.AboutGuessGameOdds': {
    title: '竞猜规则',
    load: settingScreensIndex.AboutGuessGameOdds,
  },
  'Setting.HowToPlay.AboutLineup': {
    title: '阵容创建规则',
    load: settingScreensIndex.AboutLineup,
  },
  'Setting.HowToPlay.AboutPoints': {
    title: '评分规则',
    load: settingScreensIndex.AboutPoints,
  },
  'Setting.HowToPlay.AboutRanking': {
    title: '什么是荣耀榜',
    load: settingScreensIndex.AboutRanking,
  },
  'Setting.HowToPlay.AboutTags': {
    title: '关于标签',
    load: settingScreensIndex.AboutTags,
  },
  'Setting.HowToPlay.AboutTicket': {
    title: '关于点券',
    load: settingScreensIndex.AboutTicket,
  },
  'Setting.HowToPlay.AboutTrophy': {
    title: '奖励规则',
    load: settingScreensIndex.AboutTrophy,
  },
  'Setting.HowToPlay.AboutCustomizeContest': {
    title: '自建竞赛的规则',
    load: settingScreensIndex.AboutCustomizeContest,
  },
  'Setting.HowToPlay.AboutCoupon': {
    title: '关于参赛券',
    load: settingScreensIndex.AboutCoupon,
  },
  'Setting.HowToPlay.AboutFantasy': {
    title: '什么是范特西',
    load: settingScreensIndex.AboutFantasy,
  },
  'Setting.HowToPlay.QuestionList': {
    title: '问题列表',
    load: settingScreensIndex.QuestionList,
  },
  'Setting.HowToPlay.AboutGuessResult': {
    title: '竞猜规则',
    load: settingScreensIndex.AboutGuessResult,
  },
  'Setting.HowToPlay.AboutRecharge': {
    title: '充值问题及商城',
    load: settingScreensIndex.AboutRecharge,
  },
  'Setting.HowToPlay.AboutMallExchange': {
    title: '充值问题及商城',
    load: settingScreensIndex.AboutMallExchange,
  },
  'Setting.HowToPlaySubMenu': {
    title: '电竞规则',
    nav: light,
    load: settingScreensIndex.HowToPlaySubMenu,
  },
  'Setting.Invite': {
    title: '输入邀请码',
    nav: light,
    load: settingScreensIndex.Invite,
  },
  'Setting.SettingPage': {
    title: '设置',
    nav: light,
    load: settingScreensIndex.SettingPage,
  },
  'Setting.ShareRule': {
    title: '活动规则',
    nav: light,
    load: () => import('../modals/invitation/ShareRule').then(m => m.ShareRule),
  },
  'Setting.ShareDetail': {
    title: '邀请有奖',
    nav: dark,
    style: { ...ownBar, statusBarHidden: true },
    load: settingScreensIndex.ShareDetail,
  },
  'Setting.ShareRecord': {
    title: '已成功邀请好友',
    nav: light,
    load: settingScreensIndex.ShareRecord,
  },
  'Setting.UserInfo': {
    title: '个人信息',
    nav: { ...light, ...noBackGesture },
    style: ownBar,
    load: settingScreensIndex.UserInfo,
  },
  'Setting.UserProfile': {
    title: '个人信息',
    nav: light,
    load: settingScreensIndex.UserProfile,
  },
  'Setting.NotificationCenter': {
    title: '消息中心',
    nav: light,
    load: settingScreensIndex.NotificationCenter,
  },
  'Setting.CouponList': {
    title: '参赛券',
    nav: light,
    style: ownBar,
    load: settingScreensIndex.CouponList,
  },
  'Setting.CouponRule': {
    title: '使用说明',
    nav: light,
    load: settingScreensIndex.CouponRule,
  },
  'Setting.UserProtocol': {
    title: '服务条款',
    nav: light,
    load: settingScreensIndex.UserProtocol,
  },

  'Modal.AuthDialog': {
    style: ownBar,
    // Dialogs without `nav` bring no overrides for the base screen. The dark preset of the `modal`
    // group in `lookup` isn't merged into them here.
    load: () => import('@/features/account/dialog/AuthDialog').then(m => m.AuthDialog),
  },
  'Modal.LoginRewardDialog': {
    style: ownBar,
    load: () => import('../modals/LoginRewardDialog').then(m => m.LoginRewardDialog),
  },
  'Modal.PlayerProfileDialog': {
    style: ownBar,
    // Its props are partial because of the `Modal.` prefix, so a component that insists on
    // `sportsId` or `playerUniqueId` wouldn't type-check here.
    load: () =>
      import('@/features/lineup/profile/ModalPlayerProfile').then(m => m.ModalPlayerProfile),
  },
  'Modal.LineupComparison': {
    style: ownBar,
    load: () =>
      import('@/features/mycontests/live/ModalLineupComparison').then(m => m.ModalLineupComparison),
  },
  'Modal.GuessGameAnswerComparison': {
    nav: lightDarkText,
    style: ownBar,
    load: myGuessGameScreensIndex.ModalGuessGameAnswerComparison,
  },
  'Modal.GuessGameSubmitting': {
    nav: { silent: true },
    style: ownBar,
    load: guessGameScreensIndex.ModalGuessGameSubmitting,
  },
  'Modal.IntroTutorial': {
    style: ownBar,
    load: () => import('../modals/IntroTutorial').then(m => m.IntroTutorial),
  },
  'Modal.Overlay': {
    style: ownBar,
    load: () => import('../modals/Overlay').then(m => m.Overlay),
  },
  'Modal.ShareGuessGameDialog': {
    style: ownBar,
    load: guessGameScreensIndex.ShareGuessGameDialog,
  },
  'Modal.ShareWebAppLinkDialog': {
    nav: { silent: true },
    style: ownBar,
    // `silent` is set here and for `Modal.GuessGameSubmitting` only. Progress or failures that
    // either dialog wants to show have to be rendered by the dialog itself.
    load: () => import('../sharing/ShareWebAppLinkDialog').then(m => m.ShareWebAppLinkDialog),
  },
  'Modal.ShareLineupDialog': {
    style: ownBar,
    load: () => import('@/features/lineup/share/ShareLineupDialog').then(m => m.ShareLineupDialog),
  },
  'Modal.LightBox': {
    style: ownBar,
    load: () => import('../modals/LightBox').then(m => m.LightBox),
  },
  'Modal.PageSwiper': {
    style: ownBar,
    load: () => import('../modals/PageSwiper').then(m => m.PageSwiper),
  },
  'Modal.PasswordPrompt': {
    style: ownBar,
    // The part after `m.` has to be the exported name, `ModalPasswordPrompt`, which differs from
    // the file's name and the route's.
    load: () => import('../modals/PasswordPrompt').then(m => m.ModalPasswordPrompt),
  },
  'Modal.SplashAd': {
    style: ownBar,
    load: () => import('../modals/SplashAd').then(m => m.SplashAd),
  },
  'Modal.MyLottoLineupDialog': {
    nav: lightDarkText,
    style: ownBar,
    load: lottoScreensIndex.MyLottoLineup,
  },
};

/**
 * The cast holds because the mapped type admits exactly the keys of `RouteParams`. Route paths
 * aren't integer-like, so `Object.keys` yields them in the order written above.
 */
export const routeNames = Object.keys(ScreenTree) as RouteName[];
/**
 * Gives `Lobby`, `MyContests`, `News`, `Community`, `Setting`. The order comes from the table
 * alone, so moving a tab's entry shifts the index of others: a tab put directly before `News`
 * takes index 2 from it.
 */
export const tabNames = routeNames.filter(name => ScreenTree[name].isTab);

/**
 * Indexing with the union gives a union of entries whose `load` types differ; the cast merges them
 * into one type and drops the link between a route and its props. The result is defined for each
 * `RouteName`, but a string merely cast to that type can yield undefined at run time.
 */
export const entryOf = (route: RouteName) => ScreenTree[route] as ScreenTreeEntry;

/**
 * `load` is left out because the modal group has none, and the name is a plain `string` because
 * "Modal" isn't a `RouteName`. To load a screen, take the name to `entryOf`, after ruling out that
 * group.
 */
type Found = readonly [route: string, entry: Omit<ScreenTreeEntry, 'load'>];

/**
 * Keys are in lower case and values keep the original spelling: "lobby.contestinfo" leads to
 * "Lobby.ContestInfo" and the same entry object as in the table, not a copy. Two routes that
 * differ only in letter case would share a key, and the later one would replace the earlier.
 */
const lookup = new Map<string, Found>([
  // The full-screen modals are a group without a screen of its own.
  ['modal', ['Modal', { nav: dark }]],
  ...routeNames.map((name): [string, Found] => [name.toLowerCase(), [name, entryOf(name)]]),
]);

/** Returns the route's canonical name and its entry. Only whole paths match, in any letter case. */
export function getRoute(name: unknown) {
  // The type check comes first because `toLowerCase` would throw on null or a number.
  // "LOBBY.contestlist" finds `Lobby.ContestList`, whereas "Lobby.Contest" or a name with
  // surrounding spaces finds nothing. "modal" finds the group, whose name isn't a key of
  // `ScreenTree`, so `entryOf` would return undefined for it.
  return typeof name === 'string' ? lookup.get(name.toLowerCase()) : undefined;
}
