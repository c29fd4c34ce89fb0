import { init } from '@/foundation/config';
import { createClientConfig } from '@/foundation/startup';
import { requests } from '../httpAction';
import { buildRequest } from '../httpCore';
import './registry';

init({
  ...createClientConfig(),
  device: { platform: 'android' as never, uniqueId: 'device-1' },
  authDomain: 'A:',
  authRootPath: 'acc',
  userCenterRootPath: 'uc',
  messageRootPath: 'msg',
  webAppAuthRootPath: 'web',
  fantasyDomain: 'F:',
  fantasyRootPath: 'fan',
  communityRootPath: 'com',
  staticMediaDomain: 'S:',
  clientAssertion: 'JWT',
});

function send(name: string, payload?: object) {
  const [url, options] = requests[name].fetchArgs(payload as never);
  const token = options.requireServiceToken ? 's' : options.requireAuthToken ? 'u' : '-';
  const { fetchUrl, fetchOptions } = buildRequest(url, options);
  return { line: `${token} ${fetchOptions.method} ${fetchUrl}`, body: fetchOptions.body };
}

const pick = { playerUniqueId: 'p1', lineupPositionId: 3 };
const combi = {
  questions: [1, 2, 3].map(questionId => ({ questionId, answers: [] })),
  selectedAnswers: [undefined, 22, undefined],
};

/** Each line starts with its token: "s" for the service token, "u" for the user's, "-" for none. */
const cases: [name: string, payload: object | undefined, line: string, body?: unknown][] = [
  // account
  [
    'getServiceToken',
    undefined,
    '- POST A:/acc/oauth/token',
    'grant_type=client_credentials&client_assertion_type=urn:ietf:params:oauth:client-assertion-type:jwt-bearer&client_assertion=JWT',
  ],
  [
    'refreshAuthToken',
    { refreshToken: 'a&b=c' },
    '- POST A:/acc/oauth/token',
    'grant_type=refresh_token&refresh_token=a&b=c&assertion=JWT',
  ],
  [
    'registerUserRequest',
    { phone: '13800000000', vcode: '1234', password: 'secret' },
    's POST A:/acc/register',
    { phone: '13800000000', vcode: '1234', password: 'secret' },
  ],
  [
    'verifyVCodeIsCorrect',
    { phone: 1, vcode: '0/1' },
    's GET A:/acc/phone/1/smsCodes/0%2F1/validate',
  ],
  ['userSignIn', undefined, 'u PATCH A:/acc/users/signin', { andriodUniqueId: 'device-1' }],
  [
    'logoutUserHttpRequest',
    { psRegistrationId: 'push' },
    'u PATCH A:/acc/logout',
    { andriodUniqueId: 'device-1', psRegistrationId: 'push' },
  ],
  [
    'bindWeiboUser',
    { accessToken: 't', weiboUserId: 'w' },
    'u POST A:/acc/weiboUsers',
    { type: 3, accessToken: 't', weiboUserId: 'w' },
  ],
  ['getActivity', { profileId: 5 }, 's GET A:/acc/activities/show?profileId=5'],
  ['getMetaData', { hasAuthToken: true }, 'u GET F:/fan/v1/clients/metadata'],
  ['getMetaData', { hasAuthToken: false }, 's GET F:/fan/v1/clients/metadata'],
  // user
  ['getUserInfo', undefined, 'u GET A:/acc/signedin/users?expand=wechat_user,qq_user,weibo_user'],
  ['getUserInfo', { expand: 'wechat_user' }, 'u GET A:/acc/signedin/users?expand=wechat_user'],
  ['searchUsers', { keyword: 'a&phone=138' }, 'u GET A:/acc/users/search?keyword=a%26phone%3D138'],
  [
    'getUserProfile',
    { userId: 7, authToken: 't', expand: 'x' },
    'u GET F:/fan/v0/userProfiles/7?expand=x',
  ],
  ['getPaymentStatus', { id: 7 }, 'u POST F:/fan/v0/purchaseOrders/7/paymentStatus', {}],
  // configuration files
  ['getAppConfig', undefined, '- GET S:/appconfig/base.json'],
  [
    'getFantasyLeaderboardKOG',
    undefined,
    '- GET S:/fantasyleaderboard/current/sports/23/tournament/all_tournaments_season_schedule.json',
  ],
  // contests
  [
    'getAvailableContests',
    { sportsId: 1, customizeTypes: [0, 3] },
    's GET F:/fan/v1/contests/1/joinable?expand=prize_payout&customizeTypes=0,3',
  ],
  [
    'getContestsPlayerGames',
    { sportsId: 1, contestsId: 9, expand: 'player' },
    's GET F:/fan/v0/contests/1/9/playerGames?filterOutStartedPlayers=false&expand=player',
  ],
  [
    'getGamesGroupingPlayerGames',
    { gamesGroupingId: 9, filterOutStartedPlayers: true },
    's GET F:/fan/v0/playerGames/9?filterOutStartedPlayers=true',
  ],
  [
    'validateContestPassword',
    { contestId: 4, inviteCode: '../a?b' },
    's GET F:/fan/v0/contests/4/inviteCodes/..%2Fa%3Fb/validate',
  ],
  [
    'getPlayerGames',
    { sportsId: 1, playerUniqueId: 'p1', pageNo: 1, pageSize: 0 },
    's GET F:/fan/v0/playerGames/1/search?playerUniqueId=p1&pageNo=1&pageSize=20',
  ],
  // schedules
  [
    'getLobbySchedule',
    { sportsId: 1, dateTime: '2018-03-05T20:00:00+08:00', afterInDays: 7 },
    's GET F:/fan/v2/games/1/liveOrUpcoming?suggestedTime=2018-03-05T12:00:00.000Z&suggestedDaysInAdvance=7&suggestedHoursBeforeCurrentTime=24',
  ],
  [
    'getGameSchedule',
    { sportsId: -1, dateTime: '2018-03-05T12:00:00Z' },
    's GET F:/fan/v1/games/liveOrUpcoming?suggestedTime=2018-03-05T12:00:00.000Z',
  ],
  // the user's entries
  [
    'getCurrentUserContests',
    { statuses: '1,5', expand: 'contest&pageNo=2&pageSize=10' },
    'u GET F:/fan/v2/userContests/search?countContestStatuses=2&statuses=1,5&expand=contest&pageNo=2&pageSize=10',
  ],
  [
    'editUserContests',
    { contestId: 5, sportsId: 1, lineupPositions: { 3: pick }, onSuccess: {} },
    'u PUT F:/fan/v0/userContests/5',
    { contestId: 5, sportsId: 1, lineupPositions: { 3: pick } },
  ],
  [
    'getContestTemplate',
    { sportsId: 1, expand: 'other' },
    's GET F:/fan/v0/contestTemplates?sportsType=1&contestTemplateTypes=1&expand=user_defined_contest_count',
  ],
  // guess games
  [
    'getAvailableGuessGames',
    { sportsGroups: [1, 5] },
    's GET F:/fan/v0/predictions/joinable?sportsGroups=1,5&payoutSettings=1,2',
  ],
  [
    'getAvailableGuessGames',
    { withOdds: true },
    's GET F:/fan/v0/predictions/joinable?payoutSettings=3',
  ],
  [
    'createUserGuessGame',
    { entryQuantity: 2, predictionId: 4, questionId: 5, answerId: 6, surveyId: 7 },
    'u POST F:/fan/v0/userPredictions',
    {
      entryQuantity: 2,
      predictionId: 4,
      userSurvey: {
        questions: [{ questionId: 5, userAnswerDtos: [{ answerId: 6 }] }],
        surveyId: 7,
      },
    },
  ],
  [
    'editUserGuessGameCombi',
    { userPredictionId: 12, model: combi, surveyId: 7 },
    'u PUT F:/fan/v0/userPredictions/12',
    {
      questions: [
        { questionId: 1, userAnswerDtos: [{}] },
        { questionId: 2, userAnswerDtos: [{ answerId: 22 }] },
        { questionId: 3, userAnswerDtos: [{}] },
      ],
      surveyId: 7,
    },
  ],
  [
    'addGuessGameEntries',
    { userPredictionId: 12, entryQuantity: 3 },
    'u PATCH F:/fan/v0/userPredictions/12/entry/3',
  ],
  // leaderboards and lottery
  [
    'getRankingList',
    {
      rankingCategoryUrlPart: 'FanPtsSum',
      sportCategoryUrlPart: 'Basketball',
      timeCategoryUrlPart: 'Alltime',
    },
    '- GET S:/leaderboard/current/FanPtsSumBasketballAlltimeTop100.json',
  ],
  [
    'getFantasyLeaderboard',
    { url: 'https://media/x/all.json?v=1' },
    '- GET https://media/x/all.json?v=1',
  ],
  [
    'getLatestLotto',
    { statuses: [1, 2, 3, 5], pageNo: 1 },
    'u GET F:/fan/v0/lottos/search?statuses=1,2,3,5&pageNo=1',
  ],
  ['createUserLotto', { id: 5 }, 'u POST F:/fan/v0/userLottos', { lottoId: 5 }],
  // mall
  [
    'createPurchaseOrder',
    { itemId: 1, paymentOption: 2 },
    'u POST F:/fan/v0/purchaseOrders',
    { itemId: 1, paymentOption: 2 },
  ],
  [
    'createPurchaseOrder',
    { itemId: 1, paymentOption: 7, iapReceiptInBase64: 'r' },
    'u POST F:/fan/v0/purchaseOrders/iap',
    { itemId: 1, paymentOption: 7, iapReceiptInBase64: 'r' },
  ],
  [
    'redeemPointMallOrders',
    { itemId: 1, phone: '138', onSuccess: { payload: {} }, onFailure: {} },
    'u POST F:/fan/v0/pointMallOrders',
    { itemId: 1, phone: '138' },
  ],
  // community
  ['getForumPosts', { includingAllTagIds: 4 }, 's GET F:/com/forum?includingAllTagIds=4'],
  [
    'getPostComments',
    { uniqueId: 'x', loadMoreToken: 'a=' },
    's GET F:/com/forum/entries/x/comments?loadMoreToken=a=',
  ],
  [
    'replyComment',
    { uniqueId: 'x', content: 'c', parentCommentUniqueId: '' },
    'u POST F:/com/forum/entries/x/comments',
    { content: 'c' },
  ],
  [
    'createPost',
    { title: 't', zssRichText: '<p>', tagIds: [1] },
    'u POST F:/com/forum/entries/',
    {
      title: 't',
      body: { schemaVersion: 1, dtoType: 1, content: [{ zssRichText: '<p>' }] },
      tagIds: [1],
    },
  ],
  [
    'createFriendRequest',
    { sourceType: 3, targetUserId: 8 },
    'u POST A:/uc/friendRequests',
    { sourceType: 3, sourceUserName: '', targetUserId: 8 },
  ],
  ['deleteFriendRelation', { relationUserId: 8 }, 'u DELETE A:/uc/friends/8'],
  [
    'getCustomContests',
    { sportsIds: [1, 2] },
    's GET F:/fan/v0/contests/customize/joinable?sportsTypes=1,2',
  ],
  [
    'getCustomContestsSummary',
    undefined,
    's GET F:/fan/v0/contests/customize/joinable/summary?customizeType=3',
  ],
  // news
  [
    'getSportsNews',
    { pageNo: 1, pageSize: 10, sportsId: 0, newsCategory: 0 },
    's GET F:/fan/v0/news/sports/search?pageNo=1&pageSize=10',
  ],
  [
    'getProfilePlayerNews',
    { sportsId: 1, playerUniqueId: 'abc', pageNo: 1, pageSize: 10 },
    's GET F:/fan/v0/news/1/search?playerUniqueId=abc&pageNo=1&pageSize=10',
  ],
  [
    'getNotification',
    { pageNo: 1, pageSize: 20 },
    'u GET A:/msg/messages/search?pageNo=1&pageSize=20',
  ],
];

test.each(cases.map(([name, payload, ...sent]) => ({ name, payload, sent })))(
  '$name sends $payload',
  ({ name, payload, sent: [line, body] }) => {
    const request = send(name, payload);
    expect(request.line).toBe(line);
    const isJson = request.body?.startsWith('{');
    expect(isJson ? JSON.parse(request.body as string) : request.body).toEqual(body);
  },
);

test('the advertising id is sent once it is known', () => {
  const iosIDFA = 'ad-1';
  const config = createClientConfig();
  init({ ...config, device: { platform: 'tv' as never, uniqueId: 'device-1' } });
  expect(send('userSignIn').body).toBe('{}');
  init({ ...config, device: { platform: 'ios' as never, uniqueId: 'device-1', iosIDFA } });
  expect(JSON.parse(send('userSignIn').body as string)).toEqual({
    iosUniqueId: 'device-1',
    iosIDFA,
  });
});

test.each(['.', '..', ''])('a path value %j sends nothing', id => {
  expect(() => send('getContestDetail', { id })).toThrow();
});
