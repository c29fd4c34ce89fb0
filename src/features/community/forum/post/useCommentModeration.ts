import { useState } from 'react';
import { ask } from '@/platform/ask';
import { adminCommentHide } from '@/service/endpoints/community';
import type { Id } from '@/service/endpoints/fields';
import { useSubmit } from '@/shell/screen/useSubmit';
import { useSingleRun } from '@/ui/kit/hooks/useSingleRun';
import { confirmModeration, MODERATED_TEXT } from './confirm';

/**
 * Handles an administrator's press on a comment, which offers to hide it. The list doesn't load again
 * after that, because the administrator would lose their place: it skips the `hiddenIds`.
 */
export function useCommentModeration(uniqueId: string, onHidden: () => void) {
  const [hiddenIds, setHiddenIds] = useState<readonly Id[]>([]);
  const { send } = useSubmit(adminCommentHide, {
    doneText: MODERATED_TEXT,
    onDone: (_reply, sent) => {
      setHiddenIds(ids => [...ids, sent.commentUniqueId]);
      onHidden();
    },
  });
  const moderate = useSingleRun(async (commentUniqueId?: string) => {
    if (!commentUniqueId) return;
    const choice = await ask('Admin', undefined, [
      { text: 'Cancel', style: 'cancel' },
      { text: '删除评论' },
    ]);
    if (choice === 1 && (await confirmModeration())) send({ uniqueId, commentUniqueId });
  });
  return { moderate, hiddenIds };
}
