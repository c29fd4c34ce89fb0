import { ask } from '@/platform/ask';

/** Every act of moderation asks first. */
export async function confirmModeration(): Promise<boolean> {
  const buttons = [{ text: '取消', style: 'cancel' as const }, { text: '确定' }];
  return (await ask('Confirm', 'Are you sure?', buttons)) === 1;
}

export const MODERATED_TEXT = '操作成功';
