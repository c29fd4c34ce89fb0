import { getForumPosts } from '@/service/endpoints/community';
import { changeOf } from '@/shell/screen/changes';

const UNFILTERED = { includingAllTagIds: undefined, excludingAnyTagIds: undefined };

/** The lists that show a post with these tags. */
export function listsOf(tagIds: readonly string[], sportTagIds: string) {
  const isOffTopic = !sportTagIds.split(',').some(id => tagIds.includes(id));
  return [
    ...tagIds.map(id => ({ includingAllTagIds: id })),
    ...(isOffTopic ? [{ excludingAnyTagIds: sportTagIds }] : []),
    UNFILTERED,
  ].map(fields => changeOf(getForumPosts, fields));
}
