/*
 * Checks the feedback footer through a whole screen, and the scoring and challenge content as
 * plain data. The scoring tests set the tables first and then read the rows out of the built
 * blocks, so they depend on no rendering.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setScoring } from '@/foundation/scoring';
import { syncCurrentRoute } from '@/service/state/commonUI';
import { openScreen, settle, signedIn } from '@/shell/testing';
import { celebRoom } from './content/celebRoom';
import { scoring } from './content/scoring';

// The tables are shared module state, so they are emptied to keep one test's values out of the
// next.
afterEach(() => setScoring({}));

const button = (name: string) => screen.getByRole('button', { name });

test('a rating can be sent again after a failure, and two quick presses send one request', async () => {
  const sent: string[] = [];
  await openScreen(
    'Setting.HowToPlay.AboutCoin',
    {},
    (url, { body }) => {
      // Just the feedback request gets an answer here: status 400 the first time, success after
      // that.
      if (!url.endsWith('/feedbacks')) return undefined;
      sent.push(JSON.parse(String(body)).feedbacks);
      return sent.length === 1 ? { status: 400, body: { message: '请稍候' } } : { body: {} };
    },
    [...signedIn(), syncCurrentRoute({ name: 'AboutCoin' })],
  );
  await screen.findByText('金币的作用');
  // One `act` around both presses keeps React from rendering between them. The buttons are not yet
  // disabled at the second press, so the ref in the footer has to stop it.
  act(() => {
    fireEvent.press(button('已解决'));
    fireEvent.press(button('未解决'));
  });
  // The failure must have been handled before the next press, since that is what unlocks the
  // buttons.
  await screen.findByText('请稍候');
  await settle();
  fireEvent.press(button('未解决'));

  expect(await screen.findByText('感谢你的评价')).toBeOnTheScreen();
  // Three presses, two requests: the blocked one left no entry.
  expect(sent).toEqual(['AboutCoin: Smile 已解决: +1', 'AboutCoin: Frown 未解决: -1']);
});

/**
 * Collects the rows of all sums in a section and skips the other blocks.
 */
const rowsOf = (sport: string) =>
  scoring(sport).flatMap(({ blocks }) =>
    blocks.flatMap(block => (block.kind === 'sum' ? block.rows : [])),
  );

test('e-sports rows look their points up by label, and stay when the table lacks one', () => {
  setScoring({
    kog: [
      ['获胜', 7],
      ['K/A10+', 4],
    ],
  });
  expect(rowsOf('kog').map(({ key, value }) => [key, value])).toEqual([
    ['击杀', undefined],
    ['助攻', undefined],
    ['阵亡', undefined],
    ['额外', 4],
    ['战队获胜', 7],
  ]);
});

// 'toString' is a name that plain objects inherit, and '' is the default sport. Neither may find a
// builder.
test.each(['basketball', 'dota2', 'toString', ''])('"%s" has no rows without a table', sport => {
  setScoring({ basketball: null, dota: null });
  expect(rowsOf(sport)).toEqual([]);
});

test("the challenge rules take the server's numbers and need no QQ number", () => {
  // The numbers under 0, 1 and 2 become the factors of x, y and z. The second argument, the QQ
  // number, is left out on purpose.
  const page = JSON.stringify(celebRoom({ 0: 2, 1: 4, 2: 6, ownerRewardPercentage: 15 }));
  expect(page).toContain('积分=(2*x+4*y+6*z)/(x+y+z)');
  expect(page.match(/15%/g)).toHaveLength(2);
  expect(page).toContain('（QQ）');
});
