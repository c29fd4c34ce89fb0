import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { toCombiViewModels } from '@/service/endpoints/guessGames';
import { CombiPick } from './CombiPick';
import { nextPage } from './nextPage';
import { aCombination } from './testing';

const { questions } = toCombiViewModels(aCombination());
const _ = undefined;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const pick = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const pressSquare = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

test.each([
  ['the next question', [_, _, _], 0, 1],
  ['the next question, also when it is answered', [_, 21, _], 0, 1],
  ['the first open question after the last', [11, _, _], 2, 1],
  ['the first open question when all later ones are answered', [_, 21, 31], 1, 0],
  ['a question whose answer id is 0', [0, 21, _], 2, 0],
  ['the summary once all are answered', [11, _, 31], 1, 3],
])('a pick leads to %s', (_name, selectedAnswers, picked, page) => {
  expect(nextPage({ questions, selectedAnswers }, picked)).toBe(page);
});

test('a tap within 300 ms of another is ignored and restarts the pause', () => {
  const onPickAnswer = jest.fn(() => false);
  render(<CombiPick questions={questions} selectedAnswers={[]} onPickAnswer={onPickAnswer} />);
  pick('1甲');
  for (const pause of [200, 200]) {
    wait(pause);
    pick('2甲');
  }
  wait(300);
  pick('2乙');
  expect(onPickAnswer.mock.calls).toEqual([
    [0, 11],
    [1, 22],
  ]);
});

test('presses on the squares are throttled to one in 600 ms', () => {
  render(<CombiPick questions={questions} selectedAnswers={[]} />);
  pressSquare('第3题');
  wait(500);
  pressSquare('第2题');
  expect(screen.getByRole('heading', { name: '题3' })).toBeOnTheScreen();
  wait(100);
  pressSquare('第2题');
  expect(screen.getByRole('heading', { name: '题2' })).toBeOnTheScreen();
});

test('the summary opens after the squares fade out, between its pre and post callbacks', () => {
  const steps: unknown[] = [];
  render(
    <CombiPick
      questions={questions}
      selectedAnswers={[_, 21, 31]}
      renderSummaryPage={() => <Text>答卷</Text>}
      preGoToSummaryPage={() => steps.push('pre')}
      onQuestionChange={page => steps.push(page)}
      postGoToSummaryPage={() => steps.push('post')}
    />,
  );
  pick('1甲');
  expect(steps).toEqual([]);
  wait(300);
  expect(steps).toEqual(['pre', 3, 'post']);
  expect(screen.getByText('答卷')).toBeOnTheScreen();
});

test('a locked, settled question marks the wrong and the right answer, and ignores presses', () => {
  const settled = toCombiViewModels(aCombination([11, 22, 31])).questions;
  render(
    <CombiPick lockPageChange initialPage={1} questions={settled} selectedAnswers={[11, 21, 31]} />,
  );
  pick('2乙，正确答案');
  pressSquare('第1题');
  expect(screen.getByRole('radio', { name: '2甲，答错' })).toBeChecked();
});
