import type { RouteName, RouteParams } from './routes';

/** Kinds of value that a link can carry. */
type PlainKind<Value> = Value extends number
  ? 'number' | 'id' | 'league'
  : Value extends string
    ? 'text'
    : Value extends boolean
      ? 'flag'
      : never;

/**
 * Kinds of value that only the app can supply. "internal" is any value that a link must not set.
 */
type AppKind<Value> =
  | 'internal'
  | (Value extends readonly unknown[] ? 'list' : Value extends object ? 'record' : never);

/** An "id" is a positive integer, a "league" one of `SportsIdMap`. */
export type ParamKind =
  'number' | 'id' | 'league' | 'text' | 'flag' | 'record' | 'list' | 'internal';

type RequiredName<Params> = keyof {
  [Name in keyof Params as undefined extends Params[Name]
    ? never
    : string extends Name
      ? never
      : Name]: true;
} &
  keyof Params;

type Needs<Params> = {
  [Name in RequiredName<Params>]: PlainKind<Params[Name]> | AppKind<Params[Name]>;
};
type Takes<Params> = { [Name in keyof Params]?: PlainKind<Params[Name]> };

/** Modal routes are shown by the app's own functions; no link leads to them. */
type PushedRoute = Exclude<RouteName, `Modal.${string}`>;

type RouteWithNeeds = {
  [R in PushedRoute]: [RequiredName<RouteParams[R]>] extends [never] ? never : R;
}[PushedRoute];

type ParamRules = {
  [R in RouteWithNeeds]: { needs: Needs<RouteParams[R]>; takes?: Takes<RouteParams[R]> };
} & { [R in Exclude<RouteName, RouteWithNeeds>]?: { takes: Takes<RouteParams[R]> } };

const entries = { joinedTimes: 'number', totalAvailableTimes: 'number' } as const;
const editLineup = {
  needs: { userContestId: 'id' },
  takes: { inEditMode: 'flag', isBulkEdit: 'flag', isLateSwapEdit: 'flag' },
} as const;

/**
 * `needs` lists exactly the required parameters of `RouteParams`: without one of them the screen
 * isn't mounted. `takes` lists the optional ones that a link may set; a link may always set `title`.
 * Leave out whatever would make the app act in the user's name, such as the chat's `textData`.
 */
export const paramRules: ParamRules = {
  'Lobby.ContestList': { needs: { sportsId: 'league' } },
  'Lobby.GuessGameList': { takes: { initialTabIdx: 'number', initialSportsGroup: 'number' } },
  'Lobby.MultiContestReuseLineup': {
    needs: { sportsId: 'id', gamesGroupingId: 'id', lineupId: 'id' },
  },
  'Lobby.ContestInfo': {
    needs: { id: 'id' },
    takes: {
      ...entries,
      sportsId: 'league',
      contestType: 'number',
      hideFooter: 'flag',
      contestPassword: 'text',
    },
  },
  'Lobby.GuessGameInfo': {
    needs: { predictionId: 'id' },
    takes: { userPredictionId: 'id' },
  },
  'Lobby.CombiPickSingle': { needs: { predictionId: 'internal', targetQuestionIdx: 'internal' } },
  'Lobby.CombiDetail': { needs: { prediction: 'record' } },
  'Lobby.CombiEnterSuccess': { needs: { entryQuantity: 'internal', prediction: 'record' } },
  'Lobby.GuessGameAnswerUserList': { needs: { predictionId: 'id', answers: 'list' } },
  'Lobby.UserDefinedContestInfo': {
    needs: { id: 'id' },
    takes: { ...entries, sportsId: 'league', disableReuseButton: 'flag' },
  },
  'Lobby.SetLineup': { needs: { contest: 'record' } },
  'Lobby.MatchMakeSetLineup': {
    needs: {
      contestName: 'text',
      selectedLineupTemplate: 'record',
      selectedContestGroup: 'record',
      selectedContestTemplate: 'record',
    },
  },
  'Lobby.PlayerSelector': {
    needs: { sportsId: 'id', sportsPosition: 'internal', lineupIndex: 'internal' },
  },
  'Lobby.ReuseLineup': { needs: { gamesGroupingId: 'id', contest: 'record' } },
  'Lobby.ReplaceLineup': {
    needs: { gamesGroupingId: 'id', sportsId: 'id', source: 'record' },
  },
  'Lobby.ContestEnterSuccess': { needs: { context: 'record' } },
  'Lobby.MatchMake': { needs: { sportsId: 'league' }, takes: { isHeadToHead: 'flag' } },
  'Lobby.SportsEntry': { takes: { sportsId: 'league' } },
  'Lobby.LottoDetail': { needs: { id: 'id' } },
  'Lobby.LottoHistoryDetail': { needs: { id: 'id' } },

  'MyContests.LiveContest': { needs: { id: 'id' } },
  'MyContests.MyGuessGameInfo': { needs: { predictionId: 'id' } },
  'MyContests.EditUserContest': editLineup,
  'MyContests.EditUserDefinedUserContest': editLineup,

  'News.SportsSchedule': { takes: { initialSportsId: 'league' } },

  'Community.Section': { takes: { excludingIds: 'text' } },
  'Community.Post': { needs: { post: 'record' } },
  'Community.WebViewContainer': { needs: { source: 'text' } },
  'Community.CreateCustomContest': {
    takes: { initialType: 'number', backToLobbyOnComplete: 'flag' },
  },
  'Community.SearchResult': { needs: { searchString: 'text' } },
  'Community.ChatLobby': { takes: { initialSportsGroup: 'number' } },

  'Setting.AccountRecord': { takes: { initialPage: 'number' } },
  'Setting.PointsMall.MallDetail': { needs: { item: 'record' } },
  'Setting.PointsMall.MallForm': {
    needs: {
      item: 'record',
      form: 'list',
      formTitle: 'internal',
      onValidateForm: 'internal',
      onSubmit: 'internal',
      renderHeader: 'internal',
    },
  },
  'Setting.PointsMall.MallConfirm': { needs: { item: 'record' } },
  'Setting.PointsMall.MallResult': { needs: { item: 'record', resultContext: 'record' } },
  'Setting.PointsMall.MallRecordDetail': { needs: { detail: 'record' } },
  'Setting.HowToPlay.AboutPoints': { takes: { sport: 'text' } },
  'Setting.Invite': { takes: { isInvited: 'flag' } },
  'Setting.UserProfile': { needs: { userId: 'id' } },
};
