import { showNativeToast } from '@/platform/nativeToast';

const AGAIN_WITHIN_MS = 2000;

let lastPress: number | undefined;

/**
 * Android's back key on the first screen of a tab: the second press in a row leaves the app. Says
 * whether it has dealt with the press.
 */
export function onHardwareBackPress(): boolean {
  const now = Date.now();
  if (lastPress !== undefined && now - lastPress <= AGAIN_WITHIN_MS) return false;
  lastPress = now;
  showNativeToast('再按一次退出应用');
  return true;
}
