import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigator } from '@/platform/navigation';
import { getForumPosts } from '@/service/endpoints/community';
import { handleTabWasSelected, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { Jump } from '@/shell/navigation/routes';
import { TabIndex } from '@/shell/navigation/tabs';
import { useChange } from '@/shell/screen/changes';
import type { ExListViewHandle } from '@/ui/kit/list/ExListView';
import { POST_ITEM_HEIGHT } from '../forum/list/ForumPostItem';
import { PostList } from '../forum/list/PostList';
import { selectForumSections } from '../forum/selectors';
import { DigestHeader } from './DigestHeader';

const FRESH_MS = 60_000;

/** The editors' choice of posts. Choosing the tab again reloads it, at most once a minute. */
export function DigestList({ navigator, jump }: { navigator: Navigator; jump: Jump }) {
  const digestSectionTagId = useSelector(selectForumSections)?.editorsChoice?.tag?.id;
  const list = useRef<ExListViewHandle>(null);
  const lastApiFetch = useRef(Date.now());
  const [headerHeight, setHeaderHeight] = useState(0);

  const query = { includingAllTagIds: digestSectionTagId, fields: 'thumbnail_urls' };
  useChange(getForumPosts, query, () => list.current?.renew());
  useNavigatorEvent(navigator, event =>
    handleTabWasSelected(event, TabIndex.Community, () => {
      if (Date.now() - lastApiFetch.current > FRESH_MS) list.current?.forceFetch(1, true);
    }),
  );

  return (
    <PostList
      ref={list}
      isDigest
      jump={jump}
      query={query}
      onFetch={() => {
        lastApiFetch.current = Date.now();
      }}
      renderHeader={() => (
        <DigestHeader
          jump={jump}
          onLayout={event => setHeaderHeight(event.nativeEvent.layout.height)}
        />
      )}
      getItemLayout={(_posts, index) => ({
        index,
        length: POST_ITEM_HEIGHT,
        offset: headerHeight + index * POST_ITEM_HEIGHT,
      })}
    />
  );
}
