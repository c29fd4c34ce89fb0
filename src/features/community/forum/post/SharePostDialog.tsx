import { useDispatch, useSelector } from 'react-redux';
import type { ForumPostDto } from '@/foundation/records';
import { isAsciiControlChar } from '@/foundation/textWidth';
import { shareGeneralLink } from '@/service/sagaActions';
import { selectAppConfig } from '@/service/selectors';
import { fullDialogId } from '@/shell/modals/modalTypes';
import { ModalSharing } from '@/shell/sharing/ModalSharing';
import { socialHandlers } from '@/shell/sharing/shareTargets';
import { readable } from './Content';

const SUB_TYPE = 'SharePostDialog';
export const SHARE_DIALOG = fullDialogId(ModalSharing.Type, SUB_TYPE);

const isVisible = (text: string) => text.split('').some(unit => !isAsciiControlChar(unit, 0));

export function getShareData(post: ForumPostDto, linkTemplate?: string) {
  const { uniqueId = '', title = '', body } = post;
  const content = readable(body?.content);
  return {
    title,
    description: content.find(({ text }) => text && isVisible(text))?.text ?? '',
    imageUrl: content.find(({ imageRef }) => imageRef)?.imageRef?.url,
    webpageUrl: linkTemplate?.replace(/\$\{id\}/, encodeURIComponent(uniqueId)),
  };
}

/** Shares the post's web page. Until the post has loaded, the targets do nothing. */
export function SharePostDialog({ post }: { post?: ForumPostDto }) {
  const dispatch = useDispatch();
  const linkTemplate = useSelector(selectAppConfig)?.general?.sharedPostLink;
  const data = post && getShareData(post, linkTemplate);
  const handlers = socialHandlers(target => {
    if (!data?.webpageUrl || !(data.title || data.description)) return;
    const { webpageUrl } = data;
    dispatch(shareGeneralLink({ ...target, ...data, webpageUrl, disableErrorInfo: true }));
  });
  return (
    <ModalSharing
      {...handlers}
      modalTitle="分享帖子"
      subType={SUB_TYPE}
      getShareItemData={() => data}
    />
  );
}
