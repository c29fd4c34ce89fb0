/*
 * Exercises the e-sports statistics grids and the list sorting through rendered output, by
 * pressing buttons and reading text and labels. The fixtures give each game its own kill count, so
 * the number on screen tells which game is displayed. The sorting test prints the injected state
 * as text and follows it through a series of presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SportsIdMap } from '@/foundation/codes/sports';
import type { MatchGamePlayerDto, PlayerGameDto } from '@/foundation/records';
import { addPlayerListSortFields, renderSortButtons, type SortProps } from './sorting';
import { MultiMatchesPlayerMatchStatisticGrid } from './statistics/MultiMatchesPlayerMatchStatisticGrid';
import { PlayerMatchStatisticGrid, toGameLookup } from './statistics/PlayerMatchStatisticGrid';

const { LOL, NBA, EPL } = SportsIdMap;

/**
 * Two-digit kills can't be confused with the other numbers: 11 kills give 110 points, and
 * `getByText` matches the whole text.
 */
const game = (gameNo: number, kills: number, matchUniqueId = 'm1'): MatchGamePlayerDto => ({
  gameNo,
  matchUniqueId,
  fantasyPoints: kills * 10,
  statistic: { kills, victory: { id: gameNo } },
});
const isShown = (kills: number) => expect(screen.getByText(String(kills))).toBeOnTheScreen();

test('a match has a button for every game, enabled for those that the player played', () => {
  const onActiveItemChanged = jest.fn();
  render(
    <PlayerMatchStatisticGrid
      sportsId={LOL}
      position="MID"
      matchGamePlayers={toGameLookup([game(1, 11), game(2, 22)])}
      gameCountHint={3}
      defaultActiveGameNumber={3}
      onActiveItemChanged={onActiveItemChanged}
    />,
  );
  // The remembered game no longer exists, so the first one is shown.
  isShown(11);
  // Two games have data, but the hint of 3 adds a third button.
  expect(screen.getAllByRole('button')).toHaveLength(3);
  fireEvent.press(screen.getByText('第3场'));
  // Covers both the press on the disabled button and the fallback to game 1 at mount: neither
  // reports a change.
  expect(onActiveItemChanged).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('第2场'));
  isShown(22);
  expect(onActiveItemChanged).toHaveBeenCalledWith(2, expect.objectContaining({ gameNo: 2 }));
});

test('stepping through matches keeps the chosen game where there is one', () => {
  const match = (uniqueId: string, homeTeamAlias: string, awayTeamAlias: string) => ({
    uniqueId,
    sportsId: LOL,
    homeTeamAlias,
    awayTeamAlias,
    homeTeamScore: 2,
    awayTeamScore: 0,
    matchOver: true,
  });
  // The player has games 1 and 2 in `m1` and `m2`, and none in `m3`, which ended 2 : 0.
  const record: PlayerGameDto = {
    sportsId: LOL,
    position: 'MID',
    matches: [match('m1', '一', '二'), match('m2', '三', '一'), match('m3', '一', '四')],
    matchGamePlayers: [game(1, 11), game(2, 12), game(1, 21, 'm2'), game(2, 22, 'm2')],
  };
  render(<MultiMatchesPlayerMatchStatisticGrid eSportsPlayerMatch={record} />);
  expect(screen.getByLabelText('上一场对战，一')).toBeDisabled();
  fireEvent.press(screen.getByText('第2场'));
  fireEvent.press(screen.getByLabelText('下一场对战，二'));
  // Game 2 was chosen in `m1` and is kept in `m2`; falling back to its first game would show 21.
  isShown(22);
  fireEvent.press(screen.getByLabelText('下一场对战，一'));
  expect(screen.getByLabelText('下一场对战，四')).toBeDisabled();
  // `m3` has no entries for the player, so the text for not having played is expected twice.
  expect(screen.getAllByText('未出战')).toHaveLength(2);
});

test('a second press reverses the sort order, and another field starts with its default', () => {
  const sortFields = [
    { key: 'salary', label: '工资', defaultSortOrder: 'DESC' as const },
    { key: 'name', label: '名字' },
    { key: 'projectedFantasyPointsPerGame', label: '预估分' },
  ];
  const List = addPlayerListSortFields(
    ({ sportsId, ...sort }: SortProps & { sportsId: number }) => (
      <>
        <Text>{`${sort.sortFieldKey} ${sort.sortOrder}`}</Text>
        {renderSortButtons({ ...sort, sportsId, sortFields, onPress: sort.selectSortField })}
      </>
    ),
  );
  const { rerender } = render(<List sportsId={NBA} sortFields={sortFields} />);
  const press = (label: RegExp) => fireEvent.press(screen.getByLabelText(label));
  // Finds the printed state by its ending, which ASC and DESC share and no button text has.
  const state = () => screen.getByText(/SC$/).props.children;
  expect(state()).toBe('salary DESC');
  press(/工资/);
  expect(state()).toBe('salary ASC');
  press(/名字/);
  expect(state()).toBe('name ASC');
  press(/工资/);
  expect(state()).toBe('salary DESC');
  rerender(<List sportsId={EPL} sortFields={sortFields} />);
  expect(screen.queryByText(/预估分/)).toBeNull();
  // A fresh render is needed because the default key is read at mount only. `screen` then refers
  // to this newest tree.
  render(<List sportsId={NBA} sortFields={sortFields} defaultSortFieldKey="unknown" />);
  expect(state()).toBe('undefined ASC');
});
