import { showNativeToast } from '@/platform/nativeToast';

const AGAIN_WITHIN_MS = 2000;

let lastPress: number | undefined;

/**
 * Handles Android's back key on a tab root: the first press shows a toast, and a second one within
 * two seconds exits the app. Returns whether the press was consumed.
 */
export function onHardwareBackPress(): boolean {
  const now = Date.now();
  if (lastPress !== undefined && now - lastPress <= AGAIN_WITHIN_MS) return false;
  lastPress = now;
  showNativeToast('再按一次退出应用');
  return true;
}
