import { ask } from './ask';

type Options = { text?: string; isDestructive?: boolean };

/** Shows an alert with "取消" and "确定". Resolves to true only if the user pressed "确定". */
export async function askToConfirm(title: string, { text, isDestructive }: Options = {}) {
  const pressed = await ask(title, text, [
    { text: '取消', style: 'cancel' },
    { text: '确定', ...(isDestructive && { style: 'destructive' }) },
  ]);
  return pressed === 1;
}
