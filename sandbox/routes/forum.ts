import { UserPermissions } from '@/foundation/codes/account';
import { type Fields, integer, list, optionalInteger, record, records, text } from '../core/input';
import { badRequest, found } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { requirePermission } from '../world/accounts';
import { forumTags } from '../world/forum';
import { readRichText } from '../world/richText';

/** The app sends an empty item for a section that the configuration lacks; those are skipped. */
const tagIds = (value = ''): number[] =>
  value.split(',').flatMap(part => (part.trim() ? integer(part.trim(), 'tagIds') : []));

function readTags(value: unknown): number[] {
  const ids = list(value ?? [], 'tagIds', 20).map(id => integer(id, 'tagIds'));
  if (ids.some(id => !forumTags[id])) throw badRequest('标签不存在');
  return [...new Set(ids)];
}

function createPost({ world, user, body }: Call<'user'>) {
  requirePermission(user, UserPermissions.ForumCreatePost);
  const title = text(body.title, 'title', { max: 40 });
  const parts = records(record(body.body, 'body').content, 'content');
  const html = parts.map((part: Fields) =>
    typeof part.zssRichText === 'string' ? part.zssRichText : '',
  );
  const tags = readTags(body.tagIds);
  const items = readRichText(html.join(''), world.uploads);
  const length = items.reduce((sum, item) => sum + (item.text?.length ?? 0), 0);
  if (items.length === 0 || length > 6000) throw badRequest('正文内容无效');
  const time = world.clock.now();
  return world.forum.postView(
    world.forum.add({ title, author: user, time, items, tagIds: tags, likes: 0 }),
  );
}

function reply({ world, user, params, body }: Call<'user'>) {
  const post = world.forum.find(params.id);
  const parts = records(body.content, 'content').map(part =>
    text(part.text, 'content', { max: 300 }),
  );
  const parent =
    body.parentCommentUniqueId === undefined ? undefined : String(body.parentCommentUniqueId);
  if (parts.length === 0) throw badRequest('评论不能为空');
  return world.forum.commentView(world.forum.comment(post, user, parts.join('\n'), parent));
}

const moderated = (change: (call: Call<'user'>) => void) => (call: Call<'user'>) => {
  requirePermission(call.user, UserPermissions.ForumAdministration);
  change(call);
};

export const forumRoutes = under('/community/api', [
  route('GET', '/forum', 'service', ({ world, query }) => ({
    entries: world.forum.page(
      tagIds(query.includingAllTagIds),
      tagIds(query.excludingAnyTagIds),
      optionalInteger(query.orderBy, 'orderBy'),
      query.loadMoreToken,
    ),
  })),
  route('GET', '/forum/entries/:id', 'either', ({ world, params }) => {
    const post = world.forum.find(params.id);
    return {
      ...world.forum.postView(post),
      body: { schemaVersion: 1, dtoType: 1, content: post.items },
      comments: world.forum.comments(post),
    };
  }),
  route('GET', '/forum/entries/:id/comments', 'service', ({ world, params, query }) =>
    world.forum.comments(world.forum.find(params.id), query.loadMoreToken),
  ),
  route('POST', '/forum/entries', 'user', createPost),
  route('POST', '/forum/entries/:id/comments', 'user', reply),
  route(
    'POST',
    '/forum/entries/:id/hide',
    'user',
    moderated(({ world, params, body }) => {
      world.forum.find(params.id).hidden = Boolean(body.hidden);
    }),
  ),
  route(
    'POST',
    '/forum/entries/:id/pin-to-top',
    'user',
    moderated(({ world, params, body }) => {
      world.forum.find(params.id).pinned = Boolean(body.pinToTop);
    }),
  ),
  route(
    'PUT',
    '/forum/entries/:id/tags',
    'user',
    moderated(({ world, params, body }) => {
      const post = world.forum.find(params.id);
      const [added, removed] = [readTags(body.addTagIds), readTags(body.removeTagIds)];
      post.tagIds = [...new Set([...post.tagIds, ...added])].filter(id => !removed.includes(id));
    }),
  ),
  route(
    'POST',
    '/forum/entries/:id/comments/:commentId/hide',
    'user',
    moderated(({ world, params, body }) => {
      const { comments } = world.forum.find(params.id);
      found(
        comments.find(({ id }) => id === params.commentId),
        '评论不存在',
      ).hidden = Boolean(body.hidden);
    }),
  ),
]);
