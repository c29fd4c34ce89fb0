import { fireEvent, render, screen } from '@testing-library/react-native';
import { SportsGroupsMap, SportsIdMap } from '@/foundation/constants';
import { DialogType } from '@/shell/modals/modalTypes';
import * as jumping from '@/shell/navigation/jump';
import { openScreen, settle } from '@/shell/testing';
import { NavMiddleButton } from './NavMiddleButton';
import { SportsSectionPicker } from './SportsSectionPicker';

const titles = () => screen.queryAllByRole('heading').map(title => title.props.children);
const league = (name: string) => screen.getByRole('radio', { name });

test.each([
  [SportsIdMap.CBA, ['足球', '电竞']],
  [SportsIdMap.EPL, ['篮球', '电竞']],
  [SportsIdMap.LOL, ['篮球', '足球']],
  [SportsGroupsMap.Soccer, []],
])('puts the section of league %s first, without a title', (sportsId, expected) => {
  render(<SportsSectionPicker autoChangeSequence sportsId={sportsId} />);
  expect(titles()).toEqual(expected);
  expect(screen.queryAllByRole('radio')).toHaveLength(expected.length ? 11 : 0);
});

test('a press reports the league and leaves the highlight where it was', () => {
  const press = jest.fn();
  render(<SportsSectionPicker sportsId={SportsIdMap.NBA} onPressHandler={press} />);
  fireEvent.press(league('王者荣耀'));
  expect(press).toHaveBeenCalledWith(expect.objectContaining({ value: 23 }), 2, false);
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([league('NBA')]);
});

test('the league screen offers a retry, then enables only leagues that have games', async () => {
  const earliestStartTime = new Date(Date.now() + 50 * 3_600_000).toISOString();
  const gamesGroupings = {
    1: { gamesGroupingCount: 0, earliestStartTime },
    22: { gamesGroupingCount: 2, earliestStartTime },
  };
  let isOnline = false;
  const jump = jest.fn();
  jest.spyOn(jumping, 'createJump').mockReturnValue(jump);
  await openScreen('Lobby.SportsEntry', { sportsId: SportsIdMap.NBA }, url => {
    if (!url.includes('usable/grouping')) return { body: { access_token: 's' } };
    return isOnline ? { body: { gamesGroupings } } : undefined;
  });
  const retry = await screen.findByRole('button', { name: '重试' });
  isOnline = true;
  fireEvent.press(retry);
  await settle();
  expect(screen.getAllByRole('radio', { disabled: false })).toEqual([league('DOTA2')]);
  fireEvent.press(league('DOTA2'));
  expect(jump.mock.calls).toEqual([['Lobby.MatchMake', { sportsId: 22, isHeadToHead: true }]]);
});

test('NavMiddleButton renders a help icon or a drop-down title, and nothing for other types', () => {
  const press = jest.fn();
  const { Ranking } = NavMiddleButton.middleBtnType;
  const { rerender } = render(<NavMiddleButton Type={DialogType.ContestRule} onPress={press} />);
  fireEvent.press(screen.getByRole('button', { name: '帮助' }));
  rerender(<NavMiddleButton Type={Ranking} middleBtnText="NBA" isActive onPress={press} />);
  fireEvent.press(screen.getByRole('button', { name: /NBA/, expanded: true }));
  expect(press).toHaveBeenCalledTimes(2);
  rerender(<NavMiddleButton Type="Other" middleBtnText="NBA" />);
  expect(screen.toJSON()).toBeNull();
});
