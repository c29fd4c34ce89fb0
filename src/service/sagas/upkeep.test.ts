import { AccessibilityInfo } from 'react-native';
import { getConfig } from '@/foundation/config';
import { getBasketballScoring } from '@/foundation/scoring';
import { uiState } from '@/foundation/storage';
import { getMetaData } from '../endpoints/account';
import { allConfigFileNames, getAppConfig } from '../endpoints/configFiles';
import { fillPorts } from '../ports';
import { fetchAllConfigFiles } from '../sagaActions';
import { selectCategoryPinnedInfo, selectContestListTags, selectErrorInfo } from '../selectors';
import { setUiShownFlag, syncNewsFilter, toggleErrorInfo } from '../state/commonUI';
import { setUserInfo } from '../state/userInfo';
import { startSaga } from '../testing/saga';
import { appStateSaga } from './appState';
import { uiStateSaga } from './persistence';
import { appConfigSaga } from './prefetch';
import { errorInfoSaga } from './toast';
import { userInfoSaga } from './userSync';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const typesOf = (actions: { type: string }[]) => actions.map(({ type }) => type);
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('each toast is said aloud, gets its full time and keeps its text', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { play, read } = startSaga(errorInfoSaga);
  const toast = { visible: true, text: 'a' };
  await play(toggleErrorInfo(toast));
  await wait(2_000);
  await play(toggleErrorInfo({ ...toast, delayTime: 0 }));
  await wait(2_999);
  expect(read(selectErrorInfo)).toMatchObject(toast);
  await wait(1);
  expect(read(selectErrorInfo)).toMatchObject({ visible: false, text: 'a' });
  expect(say.mock.calls.map(([text]) => text)).toEqual(['a', 'a']);
});

test('UI choices survive a restart', async () => {
  const { play } = startSaga(uiStateSaga);
  await play(syncNewsFilter({ sportsId: 1 }), setUiShownFlag(''), setUiShownFlag('share-chat-new'));
  expect(await uiState.getNewsFilterState()).toEqual({ sportsId: 1 });
  expect(await uiState.getAllUiShownFlags()).toEqual(['share-chat-new']);
});

test('the main files are fetched at once, the schedules one by one, and a new run starts over', async () => {
  const { play, sent } = startSaga(appStateSaga);
  await play(fetchAllConfigFiles());
  expect(typesOf(sent())).toEqual(allConfigFileNames.slice(0, 3));
  await wait(4_500);
  expect(typesOf(sent())).toEqual(allConfigFileNames.slice(0, 6));
  await play(fetchAllConfigFiles());
  await wait(60_000);
  expect(typesOf(sent())).toEqual(allConfigFileNames);
});

test('a base configuration without scoring keeps the tables of the one before', async () => {
  const setPromotionContestTags = jest.fn();
  fillPorts({ setPromotionContestTags });
  const { play } = startSaga(appConfigSaga);
  const basketball: [string, number][] = [['得分', 9]];
  await play(getAppConfig.success({ scoring: { basketball }, promotionContestTags: { a: {} } }));
  await play(getAppConfig.success({}));
  expect(getBasketballScoring()).toEqual(basketball);
  expect(setPromotionContestTags.mock.calls).toEqual([[{ a: {} }]]);
});

test('the analytics user is set until the sign-out', async () => {
  const { play } = startSaga(userInfoSaga);
  const setUser = jest.spyOn(getConfig().analyticsTracker, 'setUser');
  await play(setUserInfo({ id: 1024 }), setUserInfo({}));
  expect(setUser.mock.calls).toEqual([['1024'], [null]]);
});

test('the lobby gets what is pinned in each sports group', async () => {
  const { play, read } = startSaga(userInfoSaga);
  const options = {
    a: { sportsId: 11, earliestContestStartTime: 'x' },
    b: { sportsId: 11, earliestContestStartTime: 'y' },
  };
  await play(
    getMetaData.success({
      sportsLobbyDtos: [
        { sportsGroup: { id: 5 }, contestLobbyOptions: options },
        { sportsGroup: { id: 9 } },
      ],
      sportsToContestTags: { 1: [{ name: 'tag' }] },
    }),
  );
  expect(read(selectCategoryPinnedInfo)).toEqual({
    BASKETBALL: {},
    SOCCER: {
      earliestStartTimeOfAll: undefined,
      pinnedContests: [],
      pinnedPredictions: [],
      sportEarliestTimeMap: { 11: 'y' },
    },
    ESPORTS: {},
    GUESSGAME: { pinnedPredictions: [] },
    LLGCONTESTSTART: '',
  });
  expect(read(selectContestListTags)).toEqual({ 1: [{ name: 'tag' }] });
});
