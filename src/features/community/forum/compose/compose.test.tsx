import { screen } from '@testing-library/react-native';
import { useCallback, useEffect, useImperativeHandle } from 'react';
import type { WebPageProps } from '@/platform/WebPage';
import { openScreen, settle, signedIn } from '@/shell/testing';
import { asAdministrator, playForum, press } from '../testing';
import { checkPost } from './checkPost';
import type { EditorMessage } from './editorPage';

/** A fake editor page that holds a title, five characters and five pictures. */
function MockPage({ ref, onMessage }: WebPageProps) {
  const post = useCallback(
    (message: EditorMessage) => onMessage?.(JSON.stringify(message)),
    [onMessage],
  );
  useImperativeHandle(ref, () => ({
    goBack: () => {},
    postMessage(json) {
      const { type, id } = JSON.parse(json);
      if (id)
        post({ type: 'response', id, text: type === 'getTitleText' ? '标题' : '<p>正文</p>' });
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
  const { calls, services } = playForum(() => ({ status: statuses.shift(), body: {} }));
  const successCallback = jest.fn();
  const selectedTags = [{ id: 13 }, undefined, { id: '39' }];
  await openScreen('Community.CreatePost', { selectedTags, successCallback }, services, signedIn());
  await press('发布');
  expect(successCallback).not.toHaveBeenCalled();
  await press('发布');
  expect(successCallback.mock.calls).toEqual([[true]]);
  expect(screen.getByRole('button', { name: '发布' })).toBeDisabled();
  expect(calls[1].body).toEqual({
    title: '标题',
    body: { schemaVersion: 1, dtoType: 1, content: [{ zssRichText: '<p>正文</p>' }] },
    tagIds: ['13', '39'],
  });
});

test.each([
  ['the post itself', 1, 0, true],
  ['an older post of that title', 1, 3_600_000, false],
  ["another user's post of that title", 2, 0, false],
])('after a lost response the server lists %s', async (_found, id, age, isPublished) => {
  const createdTime = new Date(Date.now() - age).toISOString();
  const items = [{ title: '标题', createdByUser: { id }, createdTime }];
  const { calls, services } = playForum(({ body }) =>
    body ? { status: 504 } : { body: { entries: { items } } },
  );
  const successCallback = jest.fn();
  const selectedTags = [{ id: 39 }];
  await openScreen('Community.CreatePost', { selectedTags, successCallback }, services, signedIn());
  await press('发布');
  await settle();
  expect(calls[1].query).toEqual({ includingAllTagIds: '39' });
  expect(successCallback).toHaveBeenCalledTimes(isPublished ? 1 : 0);
});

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
