import { fireEvent, render, screen } from '@testing-library/react-native';
import { SportsGroupsMap, SportsIdMap } from '@/foundation/constants';
import { getEarliestStartTimeForAllSports } from '@/service/endpoints/community';
import { DialogType } from '@/shell/modals/modalTypes';
import type { ScreenProps } from '@/shell/navigation/routes';
import { renderWithStore } from '@/ui/kit/testing/renderWithStore';
import { NavMiddleButton } from './NavMiddleButton';
import { SportsEntry } from './SportsEntry';
import { SportsSectionPicker } from './SportsSectionPicker';

const propsOf = (given: object) => given as unknown as ScreenProps<'Lobby.SportsEntry'>;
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

test('the first step to a match offers only leagues that have games', () => {
  const jump = jest.fn();
  const earliestStartTime = new Date(Date.now() + 50 * 3_600_000).toISOString();
  const { dispatch } = renderWithStore(
    <SportsEntry {...propsOf({ sportsId: SportsIdMap.NBA, jump })} />,
  );
  expect(league('NBA')).toBeDisabled();
  dispatch(
    getEarliestStartTimeForAllSports.success({
      gamesGroupings: {
        1: { gamesGroupingCount: 0, earliestStartTime },
        22: { gamesGroupingCount: 2, earliestStartTime },
      },
    } as never),
  );
  expect(screen.getAllByRole('radio', { disabled: false })).toEqual([league('DOTA2')]);
  fireEvent.press(league('NBA'));
  fireEvent.press(league('DOTA2'));
  expect(jump.mock.calls).toEqual([['Lobby.MatchMake', { sportsId: 22, isHeadToHead: true }]]);
});

test('without the start times it offers another try', () => {
  const { dispatch, sent } = renderWithStore(<SportsEntry {...propsOf({ jump: jest.fn() })} />);
  dispatch(getEarliestStartTimeForAllSports.failure({ message: '请求失败，请重试' } as never));
  sent.length = 0;
  fireEvent.press(screen.getByRole('button', { name: '重试' }));
  expect(sent[0].type).toBe(getEarliestStartTimeForAllSports.type);
});

test('the middle of the bar shows help, a title that drops down, or what it is given', () => {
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
