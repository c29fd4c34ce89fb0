import type { MessageDto } from '@/foundation/records';
import { readMessage } from './readMessage';

const words = (text: string, deleted?: boolean) => ({ elementType: { id: 1 }, text, deleted });
const ref = (id: number) => ({ elementType: { id: 2 }, ref: { id, text: `帖子${id}` } });

test.each<[string, MessageDto, object]>([
  [
    'only the first element of a kind counts, and the reference names the post',
    { action: 4, content: { body: [ref(5), words('好', true), words('坏'), ref(6)] } },
    { verb: '回复了', body: '好', isDeleted: true, reference: '帖子5', postId: '5', senderId: 7 },
  ],
  [
    'without content the target is the post, cut to fit',
    { action: 3, targetSnippet: '一二三四五六七八九十十一' },
    { verb: '点赞了', body: undefined, target: '一二三四五六七八九十...', postId: 'p1' },
  ],
  [
    'an accepted friend request has a fixed text',
    { action: 100, originType: { id: 3 }, content: { body: [words('other')] } },
    { verb: '通过了', body: '你的好友申请' },
  ],
  ['the action can be a record', { action: { id: 1 } }, { verb: '发布了' }],
  ['the system has no profile', { originType: { id: 2 } }, { senderId: undefined }],
  ['an unknown action has no verb', { action: 9, content: '{' }, { verb: undefined }],
])('%s', (_rule, message, shown) => {
  expect(readMessage({ trigger: { id: 7 }, targetId: 'p1', ...message })).toMatchObject(shown);
});
