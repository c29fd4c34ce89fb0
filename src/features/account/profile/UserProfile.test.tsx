import { act, fireEvent, screen } from '@testing-library/react-native';
import type { UserInfoDto, UserProfileDto } from '@/foundation/records';
import { dismissModal, showModal } from '@/platform/navigation';
import { openScreen, signedIn } from '@/shell/testing';

async function openProfile(profile: UserProfileDto, viewer?: UserInfoDto) {
  await openScreen(
    'Setting.UserProfile',
    { userId: 7, canEditProfile: true },
    url => ({
      body: url.includes('/userProfiles/7')
        ? { id: 7, nick: '阿泽', ...profile }
        : { access_token: 's' },
    }),
    viewer ? signedIn(viewer) : [],
  );
  await screen.findByText('阿泽', {}, { timeout: 10_000 });
}

const moderator = { id: 1, authorities: [{ authority: 'PERM_FORUM_ADMINISTRATION' }] };

test.each([
  ['a guest', undefined, false, []],
  ['a stranger', { id: 1 }, false, ['加好友']],
  ['a friend', { id: 1 }, true, ['已是好友', '更多']],
  ['the user', { id: 7 }, true, ['编辑个人信息', '我的参赛胜率']],
  ['a moderator', moderator, false, ['加好友', '用户ID: 7']],
])('what %s is offered', async (_who, viewer, friend, offered) => {
  await openProfile({ friend }, viewer);
  const all = ['加好友', '已是好友', '更多', '编辑个人信息', '我的参赛胜率', '用户ID: 7'];
  expect(all.filter(name => screen.queryByText(name) ?? screen.queryByLabelText(name))).toEqual(
    offered,
  );
});

test('a week without a score has no results, and rates are rounded', async () => {
  await openProfile({
    memberSince: '2999-01-01T00:00:00Z',
    userStatistic: {
      userContestStatistic: [
        { sportCategory: 10, winningPercentage: 57.6 },
        { sportCategory: 11, countOfContestEntry: 9 },
      ],
      thisWeekUserContestChallengeStatistic: [{ sportCategory: 11, score: 0 }],
      lastWeekUserContestChallengeStatistic: [{ sportCategory: 11, score: 2.5 }],
    },
  });
  for (const shown of ['58%', '参赛0次', '没有战绩']) screen.getByText(shown);
  expect(screen.queryByText(/参赛9次|已经加入/)).toBeNull();
  fireEvent.press(screen.getByText('上周'));
  expect(screen.getByText('2.5')).toBeOnTheScreen();
});

test('without any score the challenge record is left out', async () => {
  await openProfile({ userStatistic: { lastWeekUserContestChallengeStatistic: [{ score: 0 }] } });
  expect(screen.queryByText('挑战赛战绩')).toBeNull();
});

test('a profile keeps its user after another was opened over it, also without a network', async () => {
  let isOnline = true;
  const services = (url: string) => {
    const id = Number(/userProfiles\/(\d+)/.exec(url)?.[1] ?? 1);
    return isOnline ? { body: { id, nick: `用户${id}` } } : undefined;
  };
  await openScreen('Setting.UserProfile', { userId: 7 }, services, signedIn());
  await screen.findByText('用户7');
  await act(async () => showModal({ screen: 'Setting.UserProfile', passProps: { userId: 8 } }));
  await screen.findByText('用户8');

  isOnline = false;
  await act(async () => dismissModal());
  await screen.findAllByText(/网络连接错误/);
  expect(screen.getByText('用户7')).toBeOnTheScreen();
  expect(screen.queryByText('用户8')).toBeNull();
});
