import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { ContestRewardType, ContestType, SportsIdMap } from '@/foundation/constants';
import type { CarouselBanner, ContestDto } from '@/foundation/records';
import { selectHomeExpandState, selectRedDotFlags } from '@/service/selectors';
import { syncCategoryPinnedInfo, syncRedDotFlags } from '@/service/state/commonUI';
import { openScreen, settle } from '@/shell/testing';
import { ws } from '@/ui/kit/units';
import { createCarouselItems } from './carousel/createCarouselItems';
import { getSectionOrder } from './sectionOrder';
import { getBodyHeight } from './sections/sizes';

test('filters banners in the review version, and gates those that require a sign-in', () => {
  const banners: (CarouselBanner | null)[] = [
    {
      imageUrl: 'a',
      appRoute: { route: 'Lobby.ContestList', param: { sportsId: 1 }, requireLogin: true },
    },
    null,
    {
      imageUrl: 'b',
      hiddenInReviewVersion: true,
      title: 'Web',
      externalLink: { url: 'https://b' },
    },
    { imageUrl: 'c' },
  ];
  expect(createCarouselItems(banners, true).map(({ imageUrl }) => imageUrl)).toEqual(['a', 'c']);

  const [contests, web, picture] = createCarouselItems(banners, false);
  const jump = jest.fn();
  const signInFirst = jest.fn();
  contests.onPressHandler?.({ jump, signInFirst });
  expect(jump).not.toHaveBeenCalled();
  signInFirst.mock.calls[0][0]();
  web.onPressHandler?.({ jump, signInFirst });
  expect(jump.mock.calls).toEqual([
    ['Lobby.ContestList', { sportsId: 1 }],
    ['Community.WebViewContainer', { source: 'https://b', title: 'Web' }],
  ]);
  expect(picture.onPressHandler).toBeUndefined();
});

test.each([
  [undefined, ['BASKETBALL', 'SOCCER', 'ESPORTS']],
  [
    [5, 1],
    ['SOCCER', 'BASKETBALL'],
  ],
  [
    [21, 99, 21, 'x'],
    ['ESPORTS', 'ESPORTS'],
  ],
])('orders the sections as configured: %p', (configured, expected) => {
  expect(getSectionOrder(configured)).toEqual(expected);
});

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
const contests: ContestDto[] = [
  {
    id: 7,
    sportsId: SportsIdMap.NBA,
    contestType: ContestType.Tournaments,
    name: '巅峰锦标赛',
    totalPrize: 1800,
    rewardType: { id: ContestRewardType.GoldCoin },
    curParticipant: 100,
    maxParticipant: 100,
  },
  { id: 8 },
];

async function openLobby() {
  const store = await openScreen('Lobby');
  await act(async () => {
    store.dispatch(
      syncCategoryPinnedInfo({
        BASKETBALL: { pinnedContests: contests, sportEarliestTimeMap: { 1: inHours(3) } },
        SOCCER: {},
        ESPORTS: {},
        GUESSGAME: {},
        LLGCONTESTSTART: '',
      }),
    );
    const flags = selectRedDotFlags(store.getState());
    const lobbyTab = { isShowed: true, 1: { isShowed: true }, 21: { isShowed: true } };
    store.dispatch(syncRedDotFlags({ ...flags, lobbyTab }));
  });
  return store;
}

const section = (name: string) => screen.getByRole('button', { name });

test('one section is open at a time, and the page scrolls to it', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype as never, 'scrollTo' as never);
  const store = await openLobby();
  fireEvent.press(section('篮球'));
  expect(selectHomeExpandState(store.getState())).toEqual({ BASKETBALL: true });
  expect(selectRedDotFlags(store.getState()).lobbyTab).toEqual({
    isShowed: true,
    21: { isShowed: true },
  });
  expect(screen.getByRole('button', { name: 'NBA' })).toBeEnabled();
  expect(screen.getByRole('button', { name: 'CBA' })).toBeDisabled();
  fireEvent.press(screen.getByText('巅峰锦标赛'));
  await settle();
  expect(screen.getByText('竞赛已满')).toBeOnTheScreen();

  fireEvent.press(section('电竞'));
  expect(selectHomeExpandState(store.getState())).toEqual({ BASKETBALL: false, ESPORTS: true });
  scrollTo.mockClear();
  await settle(400);
  const y = Math.round(2 * ws(96) - ws(80));
  expect(scrollTo).toHaveBeenLastCalledWith({ y, animated: true });
  expect(screen.queryByText('巅峰锦标赛')).toBeNull();
});

test('the height of a section follows from its contests and league rows', () => {
  // The test window has the design's size, so `ws` and `hs` don't scale.
  expect(getBodyHeight(2, 3)).toBe(639.4);
});
