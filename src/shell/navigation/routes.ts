/*
 * Types navigation by route path: one table pairs each path with the parameters its screen takes,
 * and the jump function, the screen props and the route names are all derived from it. An opener
 * hands a route and its parameters to `Jump`, and the opened screen receives them through
 * `ScreenProps` together with the base props. Several parameters are callbacks, so a screen can
 * report back to its opener directly. `Jump` leaves the parameters optional even where the table
 * requires some, so the compiler doesn't catch a jump without them. Nothing here exists at run
 * time.
 */
import type { ReactNode } from 'react';
import type {
  LineupViewModel,
  PlayerListDisplayMode,
  PlayerRecord,
  SelectIcon,
} from '@/foundation/lineupViews';
import type {
  ContestDto,
  ContestTemplateDto,
  ForumPostDto,
  ForumSectionConfig,
  GamesGroupingDto,
  LineupTemplateDto,
  PictureSource,
  PredictionAnswerDto,
  PredictionDto,
  PurchasableItemDto,
  PurchaseOrderDto,
  RedPocketItemGroup,
  SportsGroupingSummaryDto,
  StartAppAd,
  TagSelection,
  UserContestDto,
  UserSummaryDto,
} from '@/foundation/records';
import type { Navigator } from '@/platform/navigation/types';
import type { Entry, EntryReply } from '@/service/endpoints/userContests';
import type { ApiFailure, RequestPayload } from '@/service/httpAction';
import type { OverlayContainer } from '@/service/state/popupUI';
import type { TutorialPage } from '../modals/introPages';
import type { ScreenActions } from '../screen/screenActions';
import type { FormEnhance, MallConfirmParams, MallResultContext } from './mallParams';

/**
 * Equals `{}`, a type without known keys. Intersecting it with other members takes nothing away,
 * so `Jump` can still accept a `title` for a route without parameters; `Record<string, never>`
 * would turn that title into `never`.
 */
type None = Record<never, never>;

/**
 * Mixed into contest and lineup routes so that both counts can travel from screen to screen under
 * the same names. Either may be absent, which differs from 0: a reader has to treat undefined as
 * not given.
 */
type Entries = { joinedTimes?: number; totalAvailableTimes?: number };
/** Lets the creation of a friends' contest replace the lineup screens' entry request. */
export type OwnEntry = {
  /**
   * Returns the action, without dispatching it:
   * `({ data, ...rest }) => createCustomContest({ ...rest, data: toBody(data) })`.
   */
  createContest?: (payload: RequestPayload<Entry, EntryReply>) => { type: string };
  /**
   * Receives the parameters meant for the success screen plus the server's reply, and returns the
   * ones to use. The result is a complete `ContestEnterSuccessParams`, not a patch, so an
   * implementation has to carry over `context` with its `sportsId` and `lineup`. It returns
   * directly, not through a promise, so it can't wait for another request.
   */
  transformJumpRouterParams?: (
    params: ContestEnterSuccessParams,
    reply: EntryReply,
  ) => ContestEnterSuccessParams;
};

/**
 * Shared by the `Lobby.ContestEnterSuccess` route and `OwnEntry.transformJumpRouterParams`, so a
 * change of shape reaches both. Only `context` with `contestInfo.sportsId` and `lineup` is
 * required; the screen has to cope without the rest.
 */
export type ContestEnterSuccessParams = {
  context: {
    contestInfo: {
      contestStartTime?: string;
      curParticipant?: number;
      maxParticipant?: number;
      rewardTypeName?: string;
      sportsId: number;
      totalAllowedMultiEntry?: number;
      totalPrize?: number;
      lineupTemplateId?: number;
    };
    nick?: string;
    numberOfEntries?: number;
    lineup: PlayerRecord[];
  };
  footerContext?: {
    lineupId?: number;
    gamesGroupingId?: number;
    leftFooterButtonText?: string;
    onLeftFooterButtonPress?: () => void;
  };
  title?: string;
};

/**
 * Shared by the two edit routes of `MyContests`. The flags are separate booleans, so the type
 * doesn't keep bulk editing and late-swap editing apart; an opener that sets both still compiles.
 */
type EditLineup = {
  userContestId: number;
  title?: string;
  inEditMode?: boolean;
  isBulkEdit?: boolean;
  isLateSwapEdit?: boolean;
};

/**
 * Adding a route starts here: `ScreenTree` is mapped over these keys, so a key without an entry
 * there, or an entry without a key here, is a compile error. The prefix `Modal.` has an effect on
 * types, since `ScreenProps` makes the parameters of such routes partial. Moving a route into or
 * out of that group therefore changes which of its parameters the screen must check itself.
 */
export type RouteParams = {
  Lobby: None;
  MyContests: None;
  News: None;
  Community: None;
  Setting: None;

  'Lobby.ContestList': { sportsId: number };
  'Lobby.GuessGameList': { initialTabIdx?: number; initialSportsGroup?: number };
  'Lobby.MultiContestReuseLineup': { sportsId: number; gamesGroupingId: number; lineupId: number };
  'Lobby.ContestInfo': Entries & {
    id: number;
    title?: string;
    contestType?: number;
    /** Picture behind the header. */
    tbg?: PictureSource;
    sportsId?: number;
    hideFooter?: boolean;
    /**
     * The same optional field exists on `Lobby.UserDefinedContestInfo`, `Lobby.SetLineup` and
     * `Lobby.ReuseLineup`, so a password entered once can be passed along to the lineup screens; a
     * rename has to cover all four.
     */
    contestPassword?: string;
  };
  'Lobby.GuessGameInfo': { predictionId: number; title?: string; userPredictionId?: number };
  'Lobby.CombiPickSingle': {
    predictionId: number;
    title?: string;
    targetQuestionIdx: number;
    /**
     * Takes the question's index but the answer's id: the two numbers aren't interchangeable.
     */
    onPickAnswer?: (questionIdx: number, answerId: number) => void;
  };
  'Lobby.CombiDetail': { prediction: PredictionDto };
  'Lobby.CombiEnterSuccess': {
    title?: string;
    entryQuantity: number;
    /** As it was before the entry. */
    prediction: PredictionDto;
  };
  'Lobby.GuessGameAnswerUserList': {
    predictionId: number;
    answers: PredictionAnswerDto[];
    title?: string;
  };
  'Lobby.UserDefinedContestInfo': Entries & {
    id: number;
    tbg?: PictureSource;
    sportsId?: number;
    title?: string;
    disableReuseButton?: boolean;
    contestPassword?: string;
  };
  'Lobby.SetLineup': Entries & { contest: ContestDto; title?: string; contestPassword?: string };
  'Lobby.MatchMakeSetLineup': OwnEntry & {
    title?: string;
    contestName: string;
    /**
     * There is no `ContestDto` here, unlike in `Lobby.SetLineup`: the opener passes the lineup
     * template, the games grouping and the contest template, and `OwnEntry` can supply the request
     * that creates the contest.
     */
    selectedLineupTemplate: LineupTemplateDto;
    selectedContestGroup: GamesGroupingDto;
    selectedContestTemplate: ContestTemplateDto;
    entryFee?: number;
  };
  'Lobby.PlayerSelector': {
    sportsId: number;
    /** One position code, or several joined by "|". */
    sportsPosition: number | string;
    positionDescZhCn?: string;
    salaryCapLeft?: number;
    lineupIndex: number;
    title?: string;
    hideSalary?: boolean;
  };
  'Lobby.ReuseLineup': Entries &
    OwnEntry & {
      gamesGroupingId: number;
      title?: string;
      contest: ContestDto;
      contestPassword?: string;
      onSetLineupPress?: () => void;
    };
  'Lobby.ReplaceLineup': {
    gamesGroupingId: number;
    sportsId: number;
    source: LineupViewModel;
    onSuccess?: () => void;
    onFailure?: (failure: ApiFailure) => void;
  };
  'Lobby.ContestEnterSuccess': ContestEnterSuccessParams;
  'Lobby.MatchMake': {
    sportsId: number;
    isHeadToHead?: boolean;
    renderWager?: () => ReactNode;
    renderModalContestRule?: (modalType: string, sportsId: number) => ReactNode;
    /**
     * The arguments match parameters of `Lobby.ReuseLineup` by type: grouping, title, contest and
     * `onSetLineupPress`. An opener can hand them on to that route and add its own
     * `createContest`.
     */
    onReuseLineup?: (
      gamesGroupingId: number,
      name: string,
      contest: ContestDto,
      onSetLineupPress: () => void,
    ) => void;
    /**
     * By type these arguments correspond to `contestName`, `selectedLineupTemplate`,
     * `selectedContestGroup` and `selectedContestTemplate` of `Lobby.MatchMakeSetLineup`, in that
     * order.
     */
    onSubmitLineup?: (
      name: string,
      lineupTemplate: LineupTemplateDto,
      slate: GamesGroupingDto,
      wager: ContestTemplateDto,
    ) => void;
  };
  'Lobby.SportsEntry': { sportsId?: number };
  'Lobby.Lotto': None;
  'Lobby.LottoDetail': { id: number };
  'Lobby.LottoHistory': None;
  'Lobby.LottoHistoryDetail': { id: number };

  'MyContests.LiveContest': { id: number; title?: string };
  'MyContests.MyGuessGameInfo': { predictionId: number; title?: string };
  'MyContests.EditUserContest': EditLineup;
  'MyContests.EditUserDefinedUserContest': EditLineup;

  'News.SportsSchedule': { initialSportsId?: number };

  'Community.Section': { title?: string; section?: ForumSectionConfig; excludingIds?: string };
  'Community.Post': { post: Pick<ForumPostDto, 'uniqueId'> & Partial<ForumPostDto> };
  'Community.CreatePost': {
    selectedTags?: TagSelection;
    successCallback?: (published: boolean) => void;
  };
  'Community.SelectTag': { selectedTags?: TagSelection; callback?: (tags: TagSelection) => void };
  'Community.Ranking': None;
  'Community.WebViewContainer': {
    source: string;
    title?: string;
    handleCanGoBackUrl?: (url: string) => boolean;
    /** Returning true keeps the screen open: the caller handles the back navigation. */
    onBeforePop?: () => boolean | undefined;
  };
  'Community.Friends': None;
  'Community.FriendsRequest': None;
  'Community.MyContacts': None;
  'Community.CreateCustomContest': { initialType?: number; backToLobbyOnComplete?: boolean };
  'Community.CustomContestsLobby': None;
  'Community.PickFriends': {
    selectedFriends?: UserSummaryDto[];
    onSuccessCallback?: (friends: UserSummaryDto[]) => void;
  };
  'Community.PickSport': {
    onSetupRoomPress?: (
      sportsId: number,
      supportedPayoutRewardTypes: SportsGroupingSummaryDto['supportedPayoutRewardTypes'],
      payoutPercentageMap: SportsGroupingSummaryDto['customizeContestPayoutPercentageMap'],
    ) => void;
  };
  'Community.SearchResult': { searchString: string };
  'Community.ChatLobby': {
    initialSportsGroup?: number;
    /** A picture (data URI) that the room posts once it is connected. */
    imageData?: string;
    imageDescription?: string;
    textData?: string;
  };

  'Setting.Feedbacks': None;
  'Setting.AboutUs': None;
  'Setting.AccountRecord': { initialPage?: number };
  'Setting.AddFund': { shownInModal?: boolean; successCallback?: () => void };
  'Setting.AddFund.BillRecord': None;
  'Setting.DuibaMall': { onBeforePop?: () => boolean | undefined };
  'Setting.PointsMall': None;
  'Setting.PointsMall.MallDetail': { item: PurchasableItemDto | RedPocketItemGroup };
  'Setting.PointsMall.MallForm': { item: PurchasableItemDto } & FormEnhance;
  'Setting.PointsMall.MallConfirm': MallConfirmParams;
  'Setting.PointsMall.MallResult': { item: PurchasableItemDto; resultContext: MallResultContext };
  'Setting.PointsMall.MallRecord': None;
  'Setting.PointsMall.MallRecordDetail': { detail: PurchaseOrderDto };
  'Setting.HowToPlay': None;
  'Setting.HowToPlay.AboutCelebRoom': None;
  'Setting.HowToPlay.AboutCoin': None;
  'Setting.HowToPlay.AboutGuessGame': None;
  'Setting.HowToPlay.AboutGuessGameOdds': None;
  'Setting.HowToPlay.AboutLineup': None;
  'Setting.HowToPlay.AboutPoints': { sport?: string };
  'Setting.HowToPlay.AboutRanking': None;
  'Setting.HowToPlay.AboutTags': None;
  'Setting.HowToPlay.AboutTicket': None;
  'Setting.HowToPlay.AboutTrophy': None;
  'Setting.HowToPlay.AboutCustomizeContest': None;
  'Setting.HowToPlay.AboutCoupon': None;
  'Setting.HowToPlay.AboutFantasy': None;
  'Setting.HowToPlay.QuestionList': None;
  'Setting.HowToPlay.AboutGuessResult': None;
  'Setting.HowToPlay.AboutRecharge': None;
  'Setting.HowToPlay.AboutMallExchange': None;
  'Setting.HowToPlaySubMenu': None;
  'Setting.Invite': { isInvited?: boolean };
  'Setting.SettingPage': None;
  'Setting.ShareRule': None;
  'Setting.ShareDetail': None;
  'Setting.ShareRecord': None;
  'Setting.UserInfo': None;
  'Setting.UserProfile': { userId: number; canEditProfile?: boolean };
  'Setting.NotificationCenter': None;
  'Setting.CouponList': None;
  'Setting.CouponRule': None;
  'Setting.UserProtocol': None;

  'Modal.AuthDialog': None;
  'Modal.LoginRewardDialog': None;
  'Modal.PlayerProfileDialog': {
    visible?: boolean;
    /**
     * Required in this table but not for the screen: because of the `Modal.` prefix, `ScreenProps`
     * turns `number` into `number | undefined`.
     */
    sportsId: number;
    playerUniqueId: string;
    opponentTeamUniqueId?: string;
    /** Names the opener in analytics. */
    parentScreenName?: string;
    /** The list's mode and the row's icon decide what the footer button says. */
    type?: PlayerListDisplayMode;
    icon?: SelectIcon;
    salary?: number;
    hideSalary?: boolean;
    /** Without it the profile has no footer button. */
    onSelectPlayer?: () => void;
  };
  'Modal.LineupComparison': { entry: UserContestDto };
  'Modal.GuessGameAnswerComparison': { opponentPredictionId: number };
  'Modal.GuessGameSubmitting': {
    /** `ViewMode` */
    viewMode: number;
    predictionId: number;
    /**
     * The body for entering or raising a single question; a combination uses `addEntriesPostBody`.
     */
    createPostBody?: {
      predictionId: number;
      surveyId?: number;
      questionId: number;
      answerId: number;
    };
    /**
     * Both bodies are optional, so the type admits neither or both; picking the one that suits the
     * question is up to the opener.
     */
    addEntriesPostBody?: { userPredictionId: number };
    currentEntries?: number;
    max: number;
    entryFee: number;
    entryFeeType?: number;
    prize: number | string;
    rewardType?: number;
    hideEstimate?: boolean;
    onFailure?: (failure: ApiFailure) => void;
    /** Called when the dialog closes without an entry, also while a payment is under way. */
    onCancel?: () => void;
  };
  'Modal.IntroTutorial': {
    args: { goNext(navigator: Navigator): void; onTutorialEnd?: () => void };
    pages: TutorialPage[];
    currentIdx: number;
  };
  'Modal.Overlay': { args: OverlayContainer };
  'Modal.ShareGuessGameDialog': { predictionId: number; nick?: string; onClose?: () => void };
  'Modal.ShareWebAppLinkDialog': {
    modalTitle?: string;
    titleOverride?: string;
    imageUrlOverride?: string;
    theme?: 'light' | 'dark';
    contest?: { contestId: number; sportsId: number; contestType?: number; isPromotion?: boolean };
    guessGame?: { predictionId: number };
    /**
     * The two numbers have counterparts in `initialTabIdx` and `initialSportsGroup` of
     * `Lobby.GuessGameList`. `contest`, `guessGame` and this field aren't exclusive by type.
     */
    guessGameList?: { tabIdx: number; sportsGroup: number };
    onClose?: () => void;
  };
  'Modal.ShareLineupDialog': {
    nick?: string;
    sportsId: number;
    lineup: PlayerRecord[];
    status: number;
    prize?: number;
    rewardTypeName?: string;
    startTime?: string;
    ranking?: string | number;
    teamScore?: number;
    useRealMap?: boolean;
    lineupTemplateId?: number;
    onClose?: () => void;
  };
  'Modal.LightBox': {
    url: string;
    imgWidth?: number;
    imgHeight?: number;
    onCloseHandler?: () => void;
  };
  'Modal.PageSwiper': { pages: TutorialPage[]; onEnd?: () => void; asNewApp?: boolean };
  'Modal.PasswordPrompt': { contestId: number; onSuccess?: (code: string) => void };
  'Modal.SplashAd': { ads: StartAppAd[]; onEnd?: () => void };
  'Modal.MyLottoLineupDialog': {
    gamesGroupingId?: number;
    sportsId?: number;
    myLottoLineupPeriodStr: string;
    awardedUserLineupIds: number[];
  };
};

/**
 * A union of literal paths, so a misspelt route in code fails to compile. Text that arrives at run
 * time isn't covered by that; `getRoute` in `screenTree.ts` looks such names up.
 */
export type RouteName = keyof RouteParams;

/**
 * Settings for a single jump, kept apart from the screen's parameters. `backButtonHidden` and
 * `disabledBackGesture` also exist per route in `NavPreset`; which of the two wins isn't settled
 * by the types.
 */
export type JumpOptions = {
  /** Delays the jump so that a dialog can close first. */
  delay?: boolean;
  animated?: boolean;
  backButtonHidden?: boolean;
  disabledBackGesture?: boolean;
};

/** Opens another screen: pushes it, or brings a tab to the front. */
export type Jump = <R extends RouteName>(
  route: R,
  params?: RouteParams[R] & { title?: string },
  options?: JumpOptions,
  navigator?: Navigator,
) => void;

/**
 * Present on each screen whatever its route. Route parameters are intersected with these names, so
 * a parameter called `jump` or `navigator`, or named like a screen action, would clash in
 * `ScreenProps`.
 */
export type BaseScreenProps = ScreenActions & { jump: Jump; navigator: Navigator };

/**
 * A screen's props. The base screen has checked the required parameters against `paramRules`. Those
 * of modal routes are unchecked, so each of them may be missing.
 */
export type ScreenProps<R extends RouteName> = BaseScreenProps &
  (R extends `Modal.${string}` ? Partial<RouteParams[R]> : RouteParams[R]);
