import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, settle, signedIn } from '@/shell/testing';
import { aCombination, anEntry } from './testing';

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

/** Opens an entered combination in edit mode. `onSave` may change the stored answers. */
async function openEditing(
  onSave: (stored: number[], body: string) => { status: number } | undefined,
  putElsewhere = (_stored: number[]) => {},
) {
  const stored = [11, 21, 31];
  const save = jest.fn(onSave);
  await openScreen(
    'Lobby.GuessGameInfo',
    { predictionId: 5 },
    (url, { method, body }) => {
      if (method === 'PUT') return save(stored, String(body));
      if (!url.includes('/prediction/5')) return { body: {} };
      const userPredictions = [anEntry(stored)];
      return { body: { prediction: aCombination(), userEntryQuantity: 1, userPredictions } };
    },
    signedIn(),
  );
  await screen.findByRole('button', { name: '编辑答案' });
  putElsewhere(stored);
  await press('编辑答案');
  // The answers are read anew.
  await settle();
  return save;
}

async function changeFirstAnswer() {
  await settle(600);
  await press(/题1/);
  fireEvent.press(await screen.findByRole('radio', { name: '1乙' }));
  await screen.findByText('保存');
}

test('saving unchanged answers sends nothing', async () => {
  const save = await openEditing(() => undefined);
  await press('保存');
  await screen.findByText('编辑答案');
  expect(save).not.toHaveBeenCalled();
});

test("an edit keeps another device's change to another answer", async () => {
  const save = await openEditing(
    () => ({ status: 400 }),
    stored => {
      stored[1] = 22;
    },
  );
  await changeFirstAnswer();
  await press('保存');
  await settle();
  const { questions } = JSON.parse(save.mock.calls[0][1]);
  const sent = questions.map(
    (each: { userAnswerDtos: { answerId: number }[] }) => each.userAnswerDtos[0].answerId,
  );
  expect(sent).toEqual([12, 22, 31]);
});

test('a refused save keeps the changes, and cancelling brings back the stored answers', async () => {
  await openEditing(() => ({ status: 400 }));
  await changeFirstAnswer();
  await press('保存');
  await settle();
  expect(screen.getByText('1乙')).toBeOnTheScreen();
  await press('取消');
  expect(await screen.findByText('1甲')).toBeOnTheScreen();
});

test('cancelling after a lost save shows the answers stored on the server', async () => {
  await openEditing(stored => {
    stored[0] = 12;
    return undefined;
  });
  await changeFirstAnswer();
  await press('保存');
  await settle();
  await press('取消');
  await settle();
  expect(screen.getByText('编辑答案')).toBeOnTheScreen();
  expect(screen.getByText('1乙')).toBeOnTheScreen();
});
