import { useCallback, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSelector } from 'react-redux';
import type { UserSummaryDto } from '@/foundation/records';
import type { Navigator } from '@/platform/navigation';
import { getPostDetail } from '@/service/endpoints/community';
import { selectIsForumAdmin } from '@/service/selectors';
import { useLightBox } from '@/shell/modals/useLightBox';
import type { Jump } from '@/shell/navigation/routes';
import { useChange } from '@/shell/screen/changes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { ExListView, type ExListViewHandle } from '@/ui/kit/list/ExListView';
import { CommentView } from './CommentView';
import { ModerationDialog } from './ModerationDialog';
import { COMMENT_HEADER_HEIGHT, PostView } from './PostView';
import { ReplyFooter, type ReplyFooterHandle } from './ReplyFooter';
import { SharePostDialog } from './SharePostDialog';
import { useCommentModeration } from './useCommentModeration';
import { usePostButtons } from './usePostButtons';
import { keyOfRow, POST_ROW, type PostRow, usePostRows } from './usePostRows';

type Props = { uniqueId: string; jump: Jump; navigator: Navigator };

export function PostPage({ uniqueId, jump, navigator }: Props) {
  const isAdmin = useSelector(selectIsForumAdmin);
  const { fetchData, detail, partialPostInfo, countComment } = usePostRows(uniqueId);
  const list = useRef<ExListViewHandle>(null);
  const footer = useRef<ReplyFooterHandle>(null);
  const postHeight = useRef(0);
  const later = useTimeout();
  const signInFirst = useSignInGate();
  const showPicture = useLightBox();
  const { moderate, hiddenIds } = useCommentModeration(uniqueId, () => countComment(-1));
  usePostButtons(navigator, isAdmin);

  const savePostHeight = useStableCallback((event: LayoutChangeEvent) => {
    // A row that the list has virtualised away reports a height of 0.
    postHeight.current = event.nativeEvent.layout.height || postHeight.current;
  });
  const openProfile = useStableCallback((userId?: number) => {
    if (userId) jump('Setting.UserProfile', { userId });
  });
  const replyTo = useStableCallback((commentId?: string, writer?: UserSummaryDto) =>
    signInFirst(() => footer.current?.replyTo(commentId, writer)),
  );
  const scrollToComments = () => {
    const offset = Math.max(postHeight.current - COMMENT_HEADER_HEIGHT, 0);
    list.current?.scrollToOffset({ offset, animated: true });
  };
  const hasReplied = useRef(false);
  const showOwnReply = () => {
    countComment(1);
    hasReplied.current = true;
  };
  // A reply can also arrive after its screen has gone, while the post is open anew.
  useChange(getPostDetail, { uniqueId }, () =>
    list.current?.renew(() => {
      if (hasReplied.current) later(scrollToComments, RENDER_MS);
      hasReplied.current = false;
    }),
  );

  const renderRow = useCallback(
    ({ item }: { item: PostRow }) => {
      if (item === POST_ROW) {
        return (
          <PostView
            post={detail?.body}
            extra={partialPostInfo}
            onViewLayout={savePostHeight}
            onImagePress={showPicture}
            onUserAvatarPress={openProfile}
          />
        );
      }
      if (item.uniqueId && hiddenIds.includes(item.uniqueId)) return null;
      return (
        <CommentView
          comment={item}
          onImagePress={showPicture}
          onUserAvatarPress={openProfile}
          onCommentPress={isAdmin ? moderate : undefined}
          onCommentReplyPress={replyTo}
        />
      );
    },
    [
      detail,
      partialPostInfo,
      isAdmin,
      savePostHeight,
      showPicture,
      openProfile,
      moderate,
      hiddenIds,
      replyTo,
    ],
  );

  return (
    <KeyboardAvoidingWrapper behavior="padding">
      <ExListView
        ref={list}
        ground="light"
        fetchData={fetchData}
        keyExtractor={keyOfRow}
        renderItem={renderRow}
        moreText="上拉显示更多"
      />
      {detail ? (
        <ReplyFooter
          ref={footer}
          postId={uniqueId}
          commentNum={partialPostInfo.commentNum}
          onCountPress={scrollToComments}
          onReplied={showOwnReply}
        />
      ) : null}
      <SharePostDialog post={detail} />
      {isAdmin ? <ModerationDialog uniqueId={uniqueId} /> : null}
    </KeyboardAvoidingWrapper>
  );
}

/** The reloaded rows must be laid out before the list can scroll to them. */
const RENDER_MS = 100;
