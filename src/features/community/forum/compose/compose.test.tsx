import { act, screen, waitFor } from '@testing-library/react-native';
import { useCallback, useEffect, useImperativeHandle } from 'react';
import { dismissModal, showModal } from '@/platform/navigation';
import type { WebPageProps } from '@/platform/WebPage';
import { loginUserRequest } from '@/service/endpoints/account';
import { setUserInfo } from '@/service/state/userInfo';
import { openScreen, settle, signedIn } from '@/shell/testing';
import { asAdministrator, playForum, press, withSections } from '../testing';
import { checkPost } from './checkPost';
import type { EditorMessage } from './editorPage';

/**
 * A fake editor page that holds a title with the space that iOS puts into unfinished pinyin, five
 * characters and five pictures.
 */
function MockPage({ ref, onMessage }: WebPageProps) {
  const post = useCallback(
    (message: EditorMessage) => onMessage?.(JSON.stringify(message)),
    [onMessage],
  );
  useImperativeHandle(ref, () => ({
    goBack: () => {},
    postMessage(json) {
      const { type, id } = JSON.parse(json);
      const text = type === 'getTitleText' ? '标\u2006题' : '<p>正文</p>';
      if (id) post({ type: 'response', id, text });
    },
  }));
  useEffect(() => {
    post({ type: 'ready' });
    post({ type: 'focus', isInBody: true });
    post({ type: 'change', length: 5, pictureCount: 5 });
  }, [post]);
  return null;
}
jest.mock('@/platform/WebPage', () => ({ WebPage: (props: WebPageProps) => MockPage(props) }));

test.each([
  ['', '', 0, '标题不能为空'],
  ['题'.repeat(41), '', 0, '标题长度不得超过40个字'],
  ['题', '', 0, '正文不能为空'],
  ['题', '<img>', 4, '正文内容需在5到3000个字之间'],
  ['题', '文', 3001, '正文内容需在5到3000个字之间'],
  ['题'.repeat(40), '文', 5, undefined],
  ['题', '文', 3000, undefined],
])('validates a post and reports the first problem (%#)', (title, html, length, problem) => {
  expect(checkPost(title, html, length)).toBe(problem);
});

test('a refused post can be sent again, and is reported once it is published', async () => {
  const statuses = [400, 200];
  const { calls, services } = playForum(({ body }) => ({
    status: body ? statuses.shift() : 200,
    body: {},
  }));
  const successCallback = jest.fn();
  const selectedTags = [{ id: 13 }, undefined, { id: '39' }];
  await openScreen('Community.CreatePost', { selectedTags, successCallback }, services, signedIn());
  await press('发布');
  expect(successCallback).not.toHaveBeenCalled();
  await press('发布');
  expect(successCallback.mock.calls).toEqual([[true]]);
  expect(screen.getByRole('button', { name: '发布' })).toBeDisabled();
  expect(calls.at(-1)?.body).toEqual({
    title: '标题',
    body: { schemaVersion: 1, dtoType: 1, content: [{ zssRichText: '<p>正文</p>' }] },
    tagIds: ['13', '39'],
  });
});

type Listed = { uniqueId: string; title: string; createdByUser: { id: number } };
const listed = (uniqueId: string, id = 1): Listed => ({
  uniqueId,
  title: '标题',
  createdByUser: { id },
});
const unknown = '无法确认是否发布成功，请查看后再重试';

test.each<[string, Listed[] | undefined, Listed[], string]>([
  ['the post itself', [], [listed('new')], '发布成功'],
  [
    'the post itself and an equal one from before',
    [listed('old')],
    [listed('new'), listed('old')],
    '发布成功',
  ],
  ['only an equal one from before', [listed('old')], [listed('old')], '系统繁忙，请稍后再试'],
  ["another user's post of that title", [], [listed('new', 2)], '系统繁忙，请稍后再试'],
  ['an equal one that may be from before', undefined, [listed('new')], unknown],
])('after a lost response the server lists %s', async (_found, before, after, text) => {
  const reads = [before, after];
  const { calls, services } = playForum(({ body }) => {
    if (body) return { status: 504 };
    const items = reads.length > 1 ? reads.shift() : reads[0];
    return items && { body: { entries: { items } } };
  });
  const successCallback = jest.fn();
  const selectedTags = [{ id: 39 }];
  await openScreen('Community.CreatePost', { selectedTags, successCallback }, services, signedIn());
  await press('发布');
  await screen.findByText(text);
  expect(calls[2].query).toEqual({ includingAllTagIds: '39' });
  expect(successCallback).toHaveBeenCalledTimes(text === '发布成功' ? 1 : 0);
});

test("a guest's post is recognised as that of the user who signs in to publish it", async () => {
  const items: Listed[] = [];
  const { calls, services } = playForum(({ body }) => {
    if (!body) return { body: { entries: { items } } };
    items.push(listed('new', 7));
    return { status: 504 };
  });
  const successCallback = jest.fn();
  const store = await openScreen('Community.CreatePost', { successCallback }, services);
  await press('发布');
  await act(async () => void store.dispatch(loginUserRequest.success({ authToken: 't' })));
  await act(async () => void store.dispatch(setUserInfo({ id: 7 })));
  // The toast may be gone: the reads that follow a sign-in fail here, and say so.
  await waitFor(() => expect(successCallback).toHaveBeenCalled(), { timeout: 10_000 });
  expect(calls.filter(({ body }) => body)).toHaveLength(1);
});

const { basketball } = withSections.payload.uiLayout?.communityForumSections ?? {};

test.each([
  ['basketball', { section: basketball }, ['39', '13'], true],
  ['basketball', { section: basketball }, ['37'], false],
  ['off-topic', { excludingIds: '39,,37' }, ['13'], true],
  ['off-topic', { excludingIds: '39,,37' }, ['13', '37'], false],
])(
  'the open %s section (%j) follows a post with the tags %j: %s',
  async (_, section, ids, follows) => {
    const server = { canRead: true };
    const { services } = playForum(({ body }) => {
      if (body) return { body: {} };
      const items = [{ uniqueId: 'old', title: '旧帖' }];
      return server.canRead ? { body: { entries: { items } } } : undefined;
    });
    await openScreen('Community.Section', section, services, [withSections, ...signedIn()]);
    await screen.findByText('旧帖');
    const passProps = { selectedTags: ids.map(id => ({ id })) };
    await act(async () => showModal({ screen: 'Community.CreatePost', passProps }));
    await screen.findByRole('button', { name: '发布' });
    server.canRead = false;
    await press('发布');
    await act(async () => dismissModal());
    await settle(700);
    expect(screen.queryByText('旧帖') === null).toBe(follows);
  },
);

test.each([
  ['a user', signedIn(), '你最多只能上传5张照片'],
  ['an administrator', asAdministrator, '添加图片(还剩94张)'],
])('%s asks for a sixth picture', async (_who, user, shown) => {
  await openScreen('Community.CreatePost', {}, undefined, user);
  await press('添加图片');
  expect(screen.getByText(shown)).toBeOnTheScreen();
  if (user === asAdministrator) await press('取消');
});

test('the picker reports each change, and an empty preset takes one of its five slots', async () => {
  const callback = jest.fn();
  await openScreen('Community.SelectTag', { selectedTags: [undefined, { id: '39' }], callback });
  expect(screen.getAllByRole('checkbox')).toHaveLength(36);
  for (const name of ['NBA', 'CBA', 'LOL', '英超']) await press(name, 'checkbox');
  expect(screen.getByText('最多选择4个标签')).toBeOnTheScreen();
  await press('移除篮球');
  expect(callback).toHaveBeenCalledTimes(4);
  expect(callback.mock.lastCall[0]).toMatchObject([undefined, { id: 11 }, { id: 40 }, { id: 27 }]);
});

test('an administrator is offered every tag', async () => {
  await openScreen('Community.SelectTag', {}, undefined, asAdministrator);
  expect(screen.getAllByRole('checkbox')).toHaveLength(40);
});
