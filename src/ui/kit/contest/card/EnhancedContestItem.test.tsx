import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import type { ContestDto } from '@/foundation/records';
import { setPromotionContestTags } from '../tags/promotionTags';
import { EnhancedContestItem } from './EnhancedContestItem';
import type { ContestItemProps } from './viewModel';

const inHours = (hours: number) => new Date(Date.now() + 3_600_000 * hours).toISOString();

const contest: ContestDto = {
  id: 7,
  name: '巅峰锦标赛',
  startTime: inHours(30),
  entryFee: 10,
  entryFeeTypesSet: [{ id: 2 }, { id: 1 }],
  totalPrize: 1800,
  rewardType: { id: 1 },
  curParticipant: 120,
  maxParticipant: 200,
};

const tagged = (...names: string[]) =>
  names.map((name, index) => ({
    id: index + 1,
    name,
    iconUrl: name.startsWith('pic') ? 'https://pictures/tag.png' : undefined,
  }));

const draw = (props: Partial<ContestItemProps> = {}, changes: ContestDto = {}) =>
  render(<EnhancedContestItem {...props} contest={{ ...contest, ...changes }} />);

/** Finds text tags by their text and picture tags by their accessibility label. */
const getTags = (names: RegExp) =>
  screen
    .UNSAFE_getAllByProps({})
    .filter(node => typeof node.type === 'string')
    .map(({ type, props }) => (String(type) === 'Text' ? props.children : props['aria-label']))
    .filter(name => typeof name === 'string' && names.test(name));

beforeEach(() => {
  jest.spyOn(Image, 'getSize').mockImplementation((() => {}) as never);
  setPromotionContestTags({ promo: { theme: 'light' }, duel: { hidePrizeBox: true } });
});

const flags = { guranteeToRun: true, multiEntry: 3 };
const names = /^(必开|多次|1v1 单挑|创建|[a-z]|pic.|promo|玩家自建|活动房)$/;
const many = tagged('a', '玩家自建', 'b', 'c', 'd', 'e', 'f');

test.each<[string, ContestDto, Partial<ContestItemProps>, string[]]>([
  ['five tags beside the flags', { ...flags, contestTags: many }, {}, ['必开', '多次', ...'abcde']],
  ['four when there is a box to tick', { contestTags: many }, { enableSelect: true }, [...'abcd']],
  ["without the tab's own tag", { contestTags: many }, { currentContestTagId: 1 }, [...'bcdef']],
  [
    'a match of two says only that',
    { ...flags, maxParticipant: 2, contestTags: many },
    {},
    ['1v1 单挑'],
  ],
  [
    "another user's names its creator",
    {
      ...flags,
      maxParticipant: 2,
      customizeType: { id: 2 },
      createdByUser: { avatarUrl: 'https://pictures/me.png' },
      contestTags: tagged('a'),
    },
    {},
    ['创建', 'a'],
  ],
  [
    'a promotion puts its pictures first, the last foremost',
    { contestTags: tagged('picA', 'picB', 'picC', 'promo', 'e') },
    {},
    ['picC', 'picB', 'picA', 'promo'],
  ],
  [
    'flags take room from the tags of a promotion',
    { ...flags, contestTags: tagged('picA', 'picB', 'picC', 'promo') },
    {},
    ['picB', 'picA', '必开', '多次'],
  ],
  [
    "a celebrity's room shows no tags",
    { ...flags, contestType: 8, contestTags: many },
    {},
    ['必开', '多次'],
  ],
  [
    "a promoted celebrity's room does",
    { ...flags, contestType: 8, contestTags: tagged('活动房', 'promo', 'a', 'b') },
    {},
    ['必开', '多次', 'promo', 'a'],
  ],
])('%s', (_, changes, props, expected) => {
  draw(props, changes);
  expect(getTags(names)).toEqual(expected);
});

test.each<[string, ContestDto, string | RegExp]>([
  ['a free contest', { entryFee: 0 }, '免费'],
  ['a long field', { maxParticipant: 10000 }, '120/10k'],
  ['a contest without a name', { name: '', sportsId: 1, contestType: 2 }, 'NBA 1800 锦标赛'],
  ['a far start', {}, /^\d+\/\d+ \d\d:\d\d开赛$|^明天 \d\d:\d\d开赛$/],
  ['a near start of a full contest', { startTime: inHours(2), curParticipant: 200 }, /开赛$/],
  ["a celebrity's rate", { contestType: 8, winningPercentage: 55 }, '55%'],
  ['a celebrity without a rate', { contestType: 8, winningPercentage: 0 }, '得分超过TA'],
])('%s', (_, changes, expected) => {
  draw({}, changes);
  expect(screen.getByText(expected)).toBeTruthy();
});

test('a tag named after a member of Object.prototype is not a promotion', () => {
  draw({}, { contestTags: tagged('constructor', 'a') });
  expect(getTags(/^(constructor|a)$/)).toEqual(['constructor', 'a']);
});

test('the operator can hide the prize of a promotion', () => {
  draw({}, { contestTags: tagged('duel') });
  expect(screen.queryByText('1,800')).toBeNull();
});

test('a press passes the title, the entry counts and the contest', () => {
  const onPress = jest.fn();
  const celebrity = { contestType: 8, celebrityUser: { id: 5 }, multiEntry: 3, userEntryCount: 1 };
  draw({ onPress, userId: 5 }, celebrity);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledWith({
    title: '巅峰锦标赛',
    joinedTimes: 1,
    totalAvailableTimes: 1,
    contest: { ...contest, ...celebrity },
  });
});

test('the checkbox reports the toggled state, and the card follows isSelected', () => {
  const onSelect = jest.fn();
  const props = { contest, enableSelect: true, onSelect };
  const { rerender } = render(<EnhancedContestItem {...props} isSelected={false} />);
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  expect(onSelect).toHaveBeenCalledWith(true);
  rerender(<EnhancedContestItem {...props} isSelected />);
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(onSelect).toHaveBeenLastCalledWith(false);
});

test('a card re-renders only for a new entry count or another contest', () => {
  const { rerender } = draw();
  const change = (changes: ContestDto) =>
    rerender(<EnhancedContestItem contest={{ ...contest, ...changes }} />);
  change({ curParticipant: 121 });
  expect(screen.getByText('120/200')).toBeTruthy();
  change({ curParticipant: 121, userEntryCount: 1 });
  expect(screen.getByText('121/200')).toBeTruthy();
  change({ id: 8, curParticipant: 5, userEntryCount: 1 });
  expect(screen.getByText('5/200')).toBeTruthy();
});

test('the day and the countdown of an unchanged card follow the clock', () => {
  const tick = () => act(() => void jest.advanceTimersByTime(1000));
  jest.useFakeTimers({ now: new Date(2030, 4, 10, 21) });
  draw({}, { startTime: new Date(2030, 4, 11, 20, 30).toISOString() });
  expect(screen.getByText('明天 20:30开赛')).toBeTruthy();
  jest.setSystemTime(new Date(2030, 4, 11, 8));
  tick();
  expect(screen.getByText('今天 20:30开赛')).toBeTruthy();
  jest.setSystemTime(new Date(2030, 4, 11, 9));
  tick();
  expect(screen.queryByText(/开赛/)).toBeNull();
  tick();
  expect(screen.getByText('29')).toBeTruthy();
  jest.useRealTimers();
});
