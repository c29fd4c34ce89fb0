import type { RefObject } from 'react';
import { useSelector } from 'react-redux';
import { selectIsForumAdmin } from '@/service/selectors';
import { useSingleRun } from '@/ui/kit/hooks/useSingleRun';
import { useToast } from '@/ui/kit/hooks/useToast';
import { pickImage } from '@/ui/kit/pictures/pickImage';
import { CommunityConstants as Limits } from '../../constants';
import type { RichTextEditorHandle } from './RichTextEditor';

/** Returns the toolbar's picture action: pick a photo and insert it at the caret. */
export function useInsertImage(
  editor: RefObject<RichTextEditorHandle | null>,
  pictureCount: number,
) {
  const toast = useToast();
  const isAdmin = useSelector(selectIsForumAdmin);
  const limit = isAdmin ? Limits.IMAGE_LIMIT_FORUM_ADMIN : Limits.IMAGE_LIMIT;

  return useSingleRun(async () => {
    editor.current?.prepareInsert();
    const left = limit - pictureCount;
    if (left <= 0) return toast(`你最多只能上传${limit}张照片`);
    await pickImage(
      {
        title: `添加图片(还剩${left}张)`,
        maxWidth: Limits.IMAGE_WIDTH_MAX,
        maxHeight: Limits.IMAGE_HEIGHT_MAX,
        quality: Limits.IMAGE_QUALITY,
      },
      ({ data }) => data && editor.current?.insertImage({ src: Limits.BASE64_JPEG_PREFIX + data }),
      () => toast('无法读取这张图片'),
    );
  });
}
