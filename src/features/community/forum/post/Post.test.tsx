import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import type { CommentDto, ForumPostDto } from '@/foundation/records';
import { dismissModal, showModal } from '@/platform/navigation';
import { openScreen, settle, signedIn } from '@/shell/testing';
import { asAdministrator, playForum, press, withSections } from '../testing';
import { getShareData } from './SharePostDialog';

const comment = (name: string, more?: CommentDto): CommentDto => ({
  uniqueId: name,
  content: [{ text: `评论${name}` }],
  createdByUser: { id: name.charCodeAt(0), nick: `用户${name}` },
  ...more,
});
const aPost = (loadMoreToken?: string): ForumPostDto => ({
  uniqueId: 'p',
  title: '今晚选谁',
  commentCount: 2,
  comments: {
    items: [comment('A'), comment('X', { isDeleted: true }), comment('B')],
    loadMoreToken,
  },
});

async function openPost(respond: Parameters<typeof playForum>[0], user = signedIn()) {
  const { calls, services } = playForum(respond);
  await openScreen('Community.Post', { post: { uniqueId: 'p' } }, services, [
    withSections,
    ...user,
  ]);
  await screen.findByText('今晚选谁');
  return calls;
}

const list = () => screen.UNSAFE_getAllByType(FlatList).at(-1)?.props;
const reachEnd = () => act(async () => list()?.onEndReached());
const field = () => screen.getByLabelText('评论内容');
const replyTo = (place: number) =>
  fireEvent.press(screen.getAllByRole('button', { name: '回复' })[place]);

test.each([
  ['a page without items', { loadMoreToken: 't4' }],
  ['a token that comes again', { items: [comment('Z', { isDeleted: true })], loadMoreToken: 't3' }],
])('pages past deleted comments, and ends at %s', async (_end, lastPage) => {
  const pages: Record<string, object> = {
    t1: { items: [comment('Y', { isDeleted: true })], loadMoreToken: 't2' },
    t2: { items: [comment('C')], loadMoreToken: 't3' },
    t3: lastPage,
  };
  const calls = await openPost(({ query }) => ({
    body: pages[query.loadMoreToken] ?? aPost('t1'),
  }));
  expect(screen.getByText('上拉显示更多')).toBeOnTheScreen();
  await reachEnd();
  await screen.findByText('评论C');
  await reachEnd();
  await screen.findByText('没有更多了');
  expect(screen.queryByText(/评论[XYZ]/)).toBeNull();
  expect(calls.map(({ query }) => query.loadMoreToken)).toEqual([undefined, 't1', 't2', 't3']);
});

test('a page of comments that arrives after a refresh is dropped, and so is its token', async () => {
  let respondLate = () => {};
  const late = { body: { items: [comment('L')], loadMoreToken: 'old' } };
  const calls = await openPost(({ path }) =>
    path.endsWith('comments')
      ? new Promise(resolve => {
          respondLate = () => resolve(late);
        })
      : { body: aPost('fresh') },
  );
  await reachEnd();
  await act(async () => list()?.refreshControl.props.onRefresh());
  await settle();
  respondLate();
  await settle();
  expect(screen.queryByText('评论L')).toBeNull();
  await reachEnd();
  await settle();
  expect(calls.at(-1)?.query.loadMoreToken).toBe('fresh');
  respondLate();
  await settle();
});

test('a draft survives a failure but not a change of target, and sending clears the target', async () => {
  let status = 400;
  const calls = await openPost(({ body }) => (body ? { status, body: {} } : { body: aPost() }));
  const sent = () => calls.flatMap(({ body }) => body ?? []);
  replyTo(0);
  fireEvent.changeText(field(), '给A');
  replyTo(0);
  expect(field()).toHaveDisplayValue('给A');
  replyTo(1);
  expect(screen.getByPlaceholderText('回复 用户B')).toHaveDisplayValue('');

  fireEvent.changeText(field(), ' 给B ');
  await press('发送');
  expect(field()).toHaveDisplayValue(/给B/);
  status = 200;
  await press('发送');
  fireEvent.changeText(field(), '  ');
  await press('发送');
  expect(field()).toHaveDisplayValue('');
  fireEvent.changeText(field(), '给楼主');
  await waitFor(() => expect(screen.getByRole('button', { name: '发送' })).toBeEnabled(), {
    timeout: 10_000,
  });
  await press('发送');

  const toB = { content: [{ text: '给B' }], parentCommentUniqueId: 'B', parentCommentUserId: 66 };
  expect(sent()).toEqual([toB, toB, { content: [{ text: '给楼主' }] }]);
});

test('a sent comment stays away when its field reports unfinished pinyin once more', async () => {
  const calls = await openPost(({ body }) => ({ body: body ? {} : aPost() }));
  const oldField = field();
  fireEvent.changeText(oldField, 'n\u2006b\u2006a');
  await press('发送');
  fireEvent.changeText(oldField, 'nba');
  expect(field()).toHaveDisplayValue('');
  expect(calls.flatMap(({ body }) => body ?? [])).toEqual([{ content: [{ text: 'nba' }] }]);
});

describe('a reply whose response is lost', () => {
  const own = (uniqueId: string) => ({
    uniqueId,
    content: [{ text: '顶' }],
    createdByUser: { id: 1 },
  });

  /** The post already has an equal reply by the same user. Reads fail while `isOnline` is off. */
  async function loseReply({ isStored, isOnline }: { isStored: boolean; isOnline: boolean }) {
    const server = { items: [own('old')], isOnline: true, writes: 0 };
    await openPost(({ body }) => {
      if (!body) {
        const post = { ...aPost(), comments: { items: server.items } };
        return server.isOnline ? { body: post } : { status: 504 };
      }
      server.writes += 1;
      if (server.writes > 1) return { body: {} };
      if (isStored) server.items = [own('new'), ...server.items];
      server.isOnline = isOnline;
      return { status: 504 };
    });
    fireEvent.changeText(field(), '顶');
    await press('发送');
    await settle();
    return server;
  }

  test('counts as sent when the server has it', async () => {
    const server = await loseReply({ isStored: true, isOnline: true });
    await screen.findByText('回复成功');
    expect(field()).toHaveDisplayValue('');
    expect(server.writes).toBe(1);
    // The next reply needn't wait.
    fireEvent.changeText(field(), '再顶');
    await press('发送');
    await settle(100);
    expect(server.writes).toBe(2);
  });

  test.each([
    [true, 1],
    [false, 2],
  ])('is sent again only if it is missing (stored: %p)', async (isStored, writes) => {
    const server = await loseReply({ isStored, isOnline: false });
    await press('发送');
    expect(field()).toHaveDisplayValue('顶');
    expect(server.writes).toBe(1);
    server.isOnline = true;
    if (!isStored) {
      await screen.findByText('系统繁忙，请稍后再试', {}, { timeout: 10_000 });
      await press('发送');
    }
    await screen.findByText('回复成功', {}, { timeout: 10_000 });
    expect(server.writes).toBe(writes);
  });

  test('is given up after a while without a connection, and the post stays', async () => {
    await loseReply({ isStored: false, isOnline: false });
    const { now } = Date;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 13_000);
    await screen.findByText('系统繁忙，请稍后再试');
    clock.mockRestore();
    await settle(100);
    expect(screen.getByText('今晚选谁')).toBeOnTheScreen();
    expect(field()).toHaveDisplayValue('顶');
  });

  test('is looked up before anything is told, and shows on the post opened anew', async () => {
    const server = { items: [own('old')], isOnline: true, lose: () => {} };
    await openPost(({ body }) => {
      if (!server.isOnline) return undefined;
      if (!body) return { body: { ...aPost(), comments: { items: server.items } } };
      return new Promise(resolve => {
        server.lose = () => resolve(undefined);
      });
    });
    fireEvent.changeText(field(), '顶');
    await press('发送');
    await act(async () => dismissModal());
    await act(async () =>
      showModal({ screen: 'Community.Post', passProps: { post: { uniqueId: 'p' } } }),
    );
    await screen.findByText('顶');

    server.items = [own('new'), own('old')];
    server.isOnline = false;
    server.lose();
    await settle(100);
    expect(screen.queryByText(/网络连接错误/)).toBeNull();
    server.isOnline = true;
    await screen.findByText('回复成功', {}, { timeout: 10_000 });
    await settle(100);
    expect(screen.getAllByText('顶')).toHaveLength(2);
  });
});

test('a reply that was sent keeps its toast when the comments fail to reload', async () => {
  let hasReplied = false;
  await openPost(({ body }) => {
    hasReplied ||= !!body;
    return body ? { body: {} } : hasReplied ? undefined : { body: aPost() };
  });
  fireEvent.changeText(field(), '顶');
  await press('发送');
  await settle(100);
  expect(screen.getByText('回复成功')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '重试' })).toBeOnTheScreen();
});

test('moderation needs a confirmation, and a section without a tag sends nothing', async () => {
  const calls = await openPost(() => ({ body: aPost() }), asAdministrator);
  const moderate = async (action: string, choice: string) => {
    await press('管理');
    await settle(500);
    await press(action);
    await press(choice);
  };
  await moderate('删除帖子', '取消');
  await press('+足球');
  await press('确定');
  expect(screen.getByText('Cannot find tag id for soccer')).toBeOnTheScreen();
  await settle(500);
  await moderate('取消精选', '确定');
  expect(calls.slice(1)).toEqual([
    { path: '/entries/p/tags', query: {}, body: { removeTagIds: [38] } },
  ]);
});

test('a hidden comment leaves the post, and a hidden post its list', async () => {
  const server = { posts: [{ ...aPost(), snippet: '摘要' }] };
  const { services } = playForum(({ path }) => {
    if (path === '/entries/p/hide') server.posts = [];
    return { body: path.startsWith('/entries') ? aPost() : { entries: { items: server.posts } } };
  });
  await openScreen('Community.Section', {}, services, [withSections, ...asAdministrator]);
  fireEvent.press(await screen.findByText('摘要'));
  fireEvent.press(await screen.findByText('评论A'));
  await press('删除评论');
  await press('确定');
  await settle(500);
  expect(screen.queryByText('评论A')).toBeNull();
  expect(screen.getByText('评论B')).toBeOnTheScreen();
  expect(screen.getByLabelText('1条评论')).toBeOnTheScreen();

  await press('管理');
  await settle(500);
  await press('删除帖子');
  await press('确定');
  await settle(700);
  expect(screen.queryByText('摘要', { includeHiddenElements: true })).toBeNull();
});

test('a deleted post is reported as such', async () => {
  const { services } = playForum(() => ({ status: 404 }));
  await openScreen('Community.Post', { post: { uniqueId: 'p' } }, services);
  await screen.findByText('加载失败，内容不存在或已下线');
});

test('a post without an id sends no request', async () => {
  const { calls, services } = playForum(() => undefined);
  await openScreen('Community.Post', { post: {} }, services);
  expect(calls).toEqual([]);
  expect(screen.queryByText('页面出错了')).toBeNull();
});

test('a post is shared with its first visible text and its first picture', () => {
  const picture = { text: null, imageRef: { url: 'a.png' } };
  const content = [null, { text: 5 }, { text: '\n\r' }, picture, { text: '\n正文' }];
  const post = { ...aPost(), body: { content } } as ForumPostDto;
  expect(getShareData(post, withSections.payload.general?.sharedPostLink)).toEqual({
    title: '今晚选谁',
    description: '\n正文',
    imageUrl: 'a.png',
    webpageUrl: 'https://forum.example/p/p',
  });
  expect(getShareData(post).webpageUrl).toBeUndefined();
});
