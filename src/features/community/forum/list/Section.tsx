import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import type { NavBarButton } from '@/platform/navigation';
import { getForumPosts } from '@/service/endpoints/community';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useChange } from '@/shell/screen/changes';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import type { ExListViewHandle } from '@/ui/kit/list/ExListView';
import { icons } from '@/ui/kit/registries/icons';
import { ForumPostOrder, ORDER_BAR_HEIGHT, OrderBar } from './OrderBar';
import { PostList } from './PostList';

const createButton: NavBarButton = {
  id: 'createpost',
  label: '发帖',
  icon: icons.navbar.createpost,
  disableIconTint: true,
};

/** After a new post the list reloads only when the editor's pop transition has ended. */
const POP_MS = 600;

/** The posts of one sport, or with `excludingIds` those that belong to none. */
export function Section(props: ScreenProps<'Community.Section'>) {
  const { section, excludingIds, jump, navigator } = props;
  const [orderBy, setOrderBy] = useState(ForumPostOrder.default);
  const list = useRef<ExListViewHandle>(null);
  const later = useTimeout();

  useEffect(() => {
    if (!IsAndroid) navigator.setButtons({ rightButtons: [createButton] });
  }, [navigator]);

  const filter = section
    ? { includingAllTagIds: section.tag?.id }
    : { excludingAnyTagIds: excludingIds };
  // Also reached by a post that arrives after its editor has gone.
  useChange(getForumPosts, filter, () => later(() => list.current?.renew(), POP_MS, false));
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  const onCreatePostPress = () =>
    jump('Community.CreatePost', {
      selectedTags: [section?.tag],
      successCallback: isPublished => isPublished && later(scrollToTop, POP_MS, false),
    });
  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, createButton.id, onCreatePostPress),
  );

  return (
    <View style={styles.page}>
      <PostList
        ref={list}
        query={{ ...filter, orderBy }}
        jump={jump}
        contentContainerStyle={styles.belowBar}
      />
      <OrderBar order={orderBy} onChange={setOrderBy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  belowBar: { paddingTop: ORDER_BAR_HEIGHT },
});
