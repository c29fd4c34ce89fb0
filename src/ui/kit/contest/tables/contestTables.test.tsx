import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { PointEventType, SportsIdMap } from '@/foundation/constants';
import type { ContestDto } from '@/foundation/records';
import { icons } from '../../registries/icons';
import { ContestUIUtils } from '../ContestUIUtils';
import { UiUtils } from '../UiUtils';

const rows = (count: number) => Array.from({ length: count }, () => ({}));

test.each<[ContestDto, unknown, string[]]>([
  [{ maxParticipant: 2, contestType: 4, guranteeToRun: true }, true, ['1v1 单挑']],
  [{ contestType: 4, guranteeToRun: true, multiEntry: 2 }, true, ['免费', '必开', '多次']],
  [{ contestType: 4, guranteeToRun: true, multiEntry: 1 }, 'true', ['必开']],
  [{ contestType: 1, maxParticipant: 8, prizePayouts: rows(1) }, false, ['Top13%']],
  [{ contestType: 1, maxParticipant: 10 }, false, ['Top50%']],
  [{ contestType: 1, maxParticipant: 0, prizePayouts: rows(3) }, true, []],
  [{ contestType: 10 }, undefined, ['球星乱战']],
  [{ contestType: 2 }, true, []],
])('tags of %j', (contest, showType, expected) => {
  const bar = ContestUIUtils.renderTagsBar(contest, showType as boolean);
  expect(!!bar).toBe(expected.length > 0);
  if (!bar) return;
  render(bar);
  expect(screen.getAllByText(/./).map(node => node.props.children)).toEqual(expected);
});

test('every lookup of a league returns its name and icon', () => {
  const { DOTA2, EPL } = SportsIdMap;
  expect(ContestUIUtils.getSportsUiContextBySportsId(DOTA2)?.title).toBe('DOTA 2');
  expect(ContestUIUtils.getSportsIconAndName(DOTA2).sportsName).toBe('DOTA2');
  expect(ContestUIUtils.getSportsIconAndName(99)).toEqual({ icon: undefined, sportsName: '' });
  expect(ContestUIUtils.getSportsTypeIcon(EPL)).toBe(icons.lobby.football);
  const prediction = { sportsGroup: { id: 21 } };
  expect(ContestUIUtils.getSportsUiContextForPrediction(prediction)?.title).toBe('电竞');
  expect(ContestUIUtils.getSportsUiContextForPrediction({})).toBeUndefined();
});

test.each([
  [[{ id: 2 }, { id: 3 }], '金币'],
  [[{ id: 1 }, { id: 2 }], '点券'],
  [[], '参赛券'],
  [3, '金币'],
  [4, undefined],
  ['3', undefined],
  [null, undefined],
  [{ id: 3 }, undefined],
])('a fee of %j is paid in %s', (type, name) => {
  const fee = UiUtils.getEntryFeeIcon(type as number);
  expect(fee.entryFeeName).toBe(name);
  expect(!!fee.entryFeeIcon).toBe(!!name);
});

test('every event of the ledgers has its picture, gifts between users none', () => {
  const events = Object.values(PointEventType).filter(event => typeof event === 'number');
  const { PresentGift, ReceivedGift, RedeemablePointConvert } = PointEventType;
  expect(events.filter(event => !UiUtils.getTicketIcon(event))).toEqual([
    PresentGift,
    ReceivedGift,
  ]);
  expect(UiUtils.getTicketIcon(RedeemablePointConvert)).toBe(icons['trophy-bold']);
});

test.each([
  [4, 8, 50],
  [9, 8, 100],
  [-1, 8, 0],
  [1, 0, 0],
])('a bar of %d out of %d is filled by %d%%', (value, maximum, percent) => {
  const bar = UiUtils.renderProgressBar(value, maximum, 'red', 'grey', 750, 10) as ReactElement;
  render(bar);
  const [track, fill] = [
    screen.getByRole('progressbar'),
    screen.getByRole('progressbar').children[0],
  ];
  const widthOf = (node: typeof fill) =>
    Object.assign({}, ...[(node as typeof track).props.style].flat(9)).width;
  expect((100 * widthOf(fill)) / widthOf(track)).toBeCloseTo(percent);
});

test('the recharge promotion shows its start time on the 12-hour clock', () => {
  const activityRewards = [{ name: '100', rewardAmount: 10 }, { name: '500', rewardAmount: 0 }, {}];
  const startDateTime = new Date(2026, 5, 3, 20, 5).toISOString();
  render(UiUtils.renderPromotionPage(() => {}, { startDateTime, activityRewards }));
  expect(screen.getByText('活动时间：06月03日08:05开始')).toBeTruthy();
  expect(screen.getAllByText(/元$/)).toHaveLength(2);
});
