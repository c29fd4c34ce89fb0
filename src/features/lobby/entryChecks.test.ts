import type { ContestDto } from '@/foundation/records';
import { gotoContestItem } from './entryChecks';

const NBA = 1;
const NOOB = 7;
const open: ContestDto = {
  id: 5,
  sportsId: NBA,
  contestType: 2,
  curParticipant: 1,
  maxParticipant: 9,
};
const outgrown = { ...open, contestType: NOOB };
const full = { ...open, curParticipant: 9 };
const locked = { ...open, hasInviteCode: true };

type User = { userIsAdmin?: boolean; userNewbieBasketball?: boolean };

const later = (run: () => void, ms?: number) => {
  const timer = setTimeout(run, ms);
  return () => clearTimeout(timer);
};

function press(contest: ContestDto, user: User = {}) {
  const screen = {
    jump: jest.fn(),
    toggleErrorInfo: jest.fn(),
    showPasswordPrompt: jest.fn(),
    later,
  };
  gotoContestItem({ contest, contestJumpParams: { id: 5, title: 'A' }, ...screen, ...user });
  return screen;
}

const experienced = { userNewbieBasketball: false };

test.each<[string, ContestDto, User, string]>([
  ['an open contest', open, {}, 'opens'],
  ['a full one', full, {}, '竞赛已满'],
  ['a full one that also has a code', { ...full, hasInviteCode: true }, {}, '竞赛已满'],
  ['a locked one', locked, {}, 'asks'],
  ["a beginners' room, signed out", outgrown, {}, 'opens'],
  ["a beginners' room, as a beginner", outgrown, { userNewbieBasketball: true }, 'opens'],
  [
    "a full beginners' room, as an experienced user",
    { ...full, contestType: NOOB },
    experienced,
    '你已经不是新手啦，给萌新一个机会吧！',
  ],
  ["a beginners' room, as an admin", outgrown, { ...experienced, userIsAdmin: true }, 'opens'],
  ['a full one, as an admin', full, { userIsAdmin: true }, 'opens'],
  ['a locked one, as an admin', locked, { userIsAdmin: true }, 'asks'],
])('%s', (_, contest, user, expected) => {
  const { jump, toggleErrorInfo, showPasswordPrompt } = press(contest, user);
  const [toast] = toggleErrorInfo.mock.calls[0] ?? [];
  const outcome = jump.mock.calls.length ? 'opens' : toast?.text;
  expect(showPasswordPrompt.mock.calls.length ? 'asks' : outcome).toBe(expected);
});

test('the accepted password of a locked contest is passed to its screen', () => {
  jest.useFakeTimers();
  const { jump, showPasswordPrompt } = press(locked);
  const [{ visible, contestId, onSuccess }] = showPasswordPrompt.mock.calls[0];
  expect({ visible, contestId }).toEqual({ visible: true, contestId: 5 });
  onSuccess('8888');
  expect(showPasswordPrompt).toHaveBeenLastCalledWith({ visible: false });
  // The navigation waits for the prompt's closing animation.
  expect(jump).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(jump).toHaveBeenCalledWith('Lobby.ContestInfo', {
    id: 5,
    title: 'A',
    contestPassword: '8888',
  });
  jest.useRealTimers();
});
