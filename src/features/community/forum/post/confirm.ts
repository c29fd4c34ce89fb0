import { askToConfirm } from '@/platform/askToConfirm';

/** The confirmation dialog that precedes every moderation request. */
export const confirmModeration = () => askToConfirm('Confirm', { text: 'Are you sure?' });

export const MODERATED_TEXT = '操作成功';
