import { emulatesAndroid } from './emulatesAndroid';
import type * as Phone from './nativeToast';

const SHOWN_MS = 2000;

/** Looks like Android's toast, and shows only while the browser emulates Android. */
export const showNativeToast: typeof Phone.showNativeToast = text => {
  if (!emulatesAndroid) return;
  const toast = document.createElement('div');
  toast.role = 'status';
  toast.textContent = text;
  toast.style.cssText = `
    position: fixed; z-index: 10000; inset: auto 0 80px; width: fit-content; max-width: 80%;
    margin: auto; padding: 10px 18px; border-radius: 20px; pointer-events: none;
    font: 14px system-ui; color: #1F2230; background: #F6F7FD;`;
  document.body.append(toast);
  setTimeout(() => toast.remove(), SHOWN_MS);
};
