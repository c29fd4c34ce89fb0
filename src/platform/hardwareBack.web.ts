import { emulatesAndroid } from './emulatesAndroid';
import type * as Phone from './hardwareBack';

let listeners: (() => boolean)[] = [];

/** Android sends the key to an open `Modal` first. In a browser a `Modal` listens for Escape. */
function askModal(): boolean {
  if (!document.querySelector('[aria-modal="true"][role="dialog"]')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

/**
 * The app sits on a history entry of its own. Back leaves that entry, which counts as a press of
 * the key: the app returns to the entry if the press was handled, and leaves the page if not.
 */
function watchHistory() {
  const isOnOwnEntry = () => history.state?.hasBackKey === true;
  if (!isOnOwnEntry()) history.pushState({ hasBackKey: true }, '');
  window.addEventListener('popstate', () => {
    if (isOnOwnEntry()) return;
    const isHandled = askModal() || listeners.some(listener => listener());
    // A tab that was opened for the app has no earlier page to leave for.
    if (isHandled || history.length <= 2) history.forward();
    else history.back();
  });
}

if (emulatesAndroid) watchHistory();

/**
 * While the browser emulates Android, its Back button is the back key. The newest listener runs
 * first.
 */
export const onHardwareBack: typeof Phone.onHardwareBack = listener => {
  listeners = [listener, ...listeners];
  return () => {
    listeners = listeners.filter(other => other !== listener);
  };
};
