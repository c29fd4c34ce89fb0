/*
 * Checks the player order and injury marks of `LineupView` in both modes, and the length limit in
 * `shortenName`.
 */
import { render, screen } from '@testing-library/react-native';
import { SportsIdMap } from '@/foundation/codes/sports';
import type { LineupPositions } from '@/foundation/records';
import { LineupView, LineupViewMode, shortenName } from './LineupView';

/**
 * Only 丙, the last in display order, is injured, so a strip that merely kept the display order
 * would fail.
 */
const positions: LineupPositions = Object.fromEntries(
  ['甲', '乙', '丙'].map((displayName, displayOrder) => [
    displayOrder,
    {
      displayOrder,
      lineupPositionId: displayOrder,
      sportsId: SportsIdMap.NBA,
      sportsPosition: 'C',
      playerGame: {
        data: {
          player: { displayName },
          injuryStatus: displayName === '丙' ? 'Questionable' : undefined,
        },
      },
    },
  ]),
);

test('injured players come first and are marked', () => {
  render(<LineupView lineupPositions={positions} />);
  expect(screen.getAllByText(/[甲乙丙]/).map(({ children }) => children[0])).toEqual([
    '丙',
    '甲',
    '乙',
  ]);
  expect(screen.getByText('出场成疑')).toBeOnTheScreen();
  // Only the mode changes here: a tile spells the injury out, while a cell has just a labelled
  // dot.
  screen.rerender(<LineupView mode={LineupViewMode.Small} lineupPositions={positions} />);
  expect(screen.getAllByLabelText('伤病')).toHaveLength(1);
});

// `KTFROST` has seven capitals, and 10 − 7 = 3 is raised to the minimum of 5.
test.each([
  ['勒布朗詹姆斯', '勒布朗詹姆...'],
  ['Antetokou', 'Antetokou'],
  ['Antetokounmpo', 'Antetokou...'],
  ['KTFROST', 'KTFRO...'],
])('the name %s is shown as %s', (name, shown) => {
  expect(shortenName(name)).toBe(shown);
});
