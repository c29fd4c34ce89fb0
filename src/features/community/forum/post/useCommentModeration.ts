import { ask } from '@/platform/ask';
import { adminCommentHide } from '@/service/endpoints/community';
import { useSubmit } from '@/shell/screen/useSubmit';
import { useSingleRun } from '@/ui/kit/hooks/useSingleRun';
import { confirmModeration, MODERATED_TEXT } from './confirm';

/** Returns the handler for an administrator's press on a comment, which offers to hide it. */
export function useCommentModeration(uniqueId: string) {
  const { send } = useSubmit(adminCommentHide, { doneText: MODERATED_TEXT });
  return useSingleRun(async (commentUniqueId?: string) => {
    if (!commentUniqueId) return;
    const choice = await ask('Admin', undefined, [
      { text: 'Cancel', style: 'cancel' },
      { text: '删除评论' },
    ]);
    if (choice === 1 && (await confirmModeration())) send({ uniqueId, commentUniqueId });
  });
}
