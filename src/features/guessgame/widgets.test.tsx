import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import type { PredictionDto } from '@/foundation/records';
import { GuessGameAnswers, GuessGameListView, OddsCardSelection } from './guessGameWidgetsIndex';
import { PredictionMatchUp } from './matchUp/PredictionMatchUp';
import { aPrediction, WITH_ODDS } from './samples';

const players = (...names: string[]) => names.map(customName => ({ player: { customName } }));

test.each<[string, PredictionDto, { full?: boolean; horizontal?: boolean }, string]>([
  [
    'teams, which take precedence over players',
    aPrediction({
      predictionMatch: { homeTeamAlias: 'HOU', homeTeamAliasZhCn: '火箭', awayTeamAlias: 'CHI' },
      predictionPlayerMatches: players('A', 'B'),
    }),
    {},
    '火箭vsCHI',
  ],
  ['players', { predictionPlayerMatches: players('Smith,John', 'Li') }, {}, 'Smith-...vsLi'],
  [
    'players in full',
    { predictionPlayerMatches: players('Smith,John,Jr', 'Li') },
    { full: true },
    'Smith-John,JrvsLi',
  ],
  ['one player alone', { predictionPlayerMatches: players('A') }, {}, ''],
  ['odds', aPrediction(WITH_ODDS), {}, '火箭vs公牛'],
  ['a question', aPrediction({}, [], '题'.repeat(30)), {}, `${'题'.repeat(25)}...`],
  [
    'a combination in a row',
    { category: GuessGameCategory.Combi, title: '题'.repeat(30) },
    { horizontal: true },
    `${'题'.repeat(9)}...`,
  ],
])('the match-up of %s', (_, prediction, look, text) => {
  render(<PredictionMatchUp hideCustomPhoto prediction={prediction} {...look} />);
  expect(screen.root).toHaveTextContent(text);
});

test('a player without a photo shows as a silhouette', () => {
  render(<PredictionMatchUp prediction={{ predictionPlayerMatches: players('A', 'B') }} />);
  const pictures = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source);
  expect(pictures).toEqual([expect.anything(), expect.anything()]);
});

describe('the odds selector', () => {
  const selector = (props: Partial<Parameters<typeof OddsCardSelection>[0]>) => (
    <OddsCardSelection
      prediction={aPrediction(WITH_ODDS)}
      containerWidth={300}
      maxEntries={3}
      {...props}
    />
  );
  const enabled = () => screen.queryAllByRole('radio', { disabled: false });
  const highlighted = () => screen.getByRole('radio', { checked: true });

  test('highlights the tapped answer, then the entered one, then the correct one', () => {
    render(selector({}));
    fireEvent.press(screen.getByText('小分'));
    expect(highlighted()).toHaveTextContent(/小分/);

    screen.rerender(selector({ selectedAnswerId: 1, currentEntries: 2 }));
    expect(highlighted()).toHaveTextContent(/大分.*2注/);
    expect(enabled()).toEqual([highlighted()]);

    const settled = { isStarted: true, correctAnswerId: 2 };
    screen.rerender(selector({ selectedAnswerId: 1, currentEntries: 2, ...settled }));
    expect(highlighted()).toHaveTextContent(/小分/);
    expect(screen.getByLabelText('猜错')).toBeOnTheScreen();
  });

  test('disables every answer at the entry limit', () => {
    render(selector({ selectedAnswerId: 1, currentEntries: 3 }));
    expect(screen.getByText('已达最大3注')).toBeOnTheScreen();
    expect(enabled()).toEqual([]);
  });
});

test("a settled duel offers the players' statistics for every game up to the last", () => {
  const prediction = aPrediction({
    predictionPlayerMatches: [
      { statistic: { gameStatistic: { 1: { fantasyPoints: 21.5 }, total: {} } } },
      { statistic: { gameStatistic: { '3rd': { fantasyPoints: 0 } } } },
    ],
  });
  render(<GuessGameAnswers prediction={prediction} />);
  expect(screen.queryByText('详细数据')).toBeNull();

  const finalResult = { entryTimes: 2, rewardAmount: 0 };
  screen.rerender(<GuessGameAnswers {...{ prediction, finalResult }} selectedAnswerId={1} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/已参赛2次--金币/);
  fireEvent.press(screen.getByText('详细数据'));
  expect(screen.getAllByLabelText(/^第\d局$/)).toHaveLength(3);
  expect(screen.getByText('21.50')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('第2局'));
  expect(screen.getAllByText('未出场')).toHaveLength(2);
  fireEvent.press(screen.getByLabelText('第3局'));
  expect(screen.getByText('0.00')).toBeOnTheScreen();
});

test.each([
  [4, false],
  [5, true],
])('a list of %i guess games has a footer: %s', (length, hasFooter) => {
  const games = Array.from({ length }, (_, id) => ({ prediction: aPrediction({ id }) }));
  render(<GuessGameListView guessGames={games} />);
  expect(screen.queryByText('没有更多了') !== null).toBe(hasFooter);
});
