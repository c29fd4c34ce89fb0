import { useEffect, useRef } from 'react';

let openDialogs: { current: () => void }[] = [];

/** Passes the browser's Back to the newest open dialog. Returns whether there was one. */
export function sendBackToDialog(): boolean {
  const newest = openDialogs[0];
  newest?.current();
  return newest !== undefined;
}

/** Android sends its back key to an open `Modal`; this does the same for a browser's Back. */
export function useDialogBack(isOpen: boolean, onRequestClose: () => void): void {
  const latest = useRef(onRequestClose);
  latest.current = onRequestClose;
  useEffect(() => {
    if (!isOpen) return;
    openDialogs = [latest, ...openDialogs];
    return () => {
      openDialogs = openDialogs.filter(other => other !== latest);
    };
  }, [isOpen]);
}
