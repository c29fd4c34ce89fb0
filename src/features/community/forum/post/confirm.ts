import { ask } from '@/platform/ask';

/** The confirmation dialog that precedes every moderation request. */
export async function confirmModeration(): Promise<boolean> {
  const buttons = [{ text: '取消', style: 'cancel' as const }, { text: '确定' }];
  return (await ask('Confirm', 'Are you sure?', buttons)) === 1;
}

export const MODERATED_TEXT = '操作成功';
