import { useEffect, useState } from 'react';
import type * as Phone from './ask';
import { AlertDialog, type Question } from './browser/AlertDialog';
import { useDialogBack } from './navigation/dialogBack';

let waiting: Question[] = [];
let rerender: (() => void) | undefined;

/** Alerts are queued and shown one at a time. */
export const ask: typeof Phone.ask = (title, text, buttons) =>
  new Promise<number>(resolve => {
    const question: Question = {
      title,
      text,
      buttons,
      answer(index) {
        waiting = waiting.filter(other => other !== question);
        rerender?.();
        resolve(index);
      },
    };
    waiting = [...waiting, question];
    rerender?.();
  });

/** Renders the current alert. The app mounts one host, above everything else. */
export function AskHost() {
  const [, setTurn] = useState(0);
  useEffect(() => {
    rerender = () => setTurn(turn => turn + 1);
    if (waiting.length) rerender();
    return () => {
      rerender = undefined;
    };
  }, []);

  const question = waiting[0];
  useDialogBack(question !== undefined, () => question.answer(-1));
  // The dialog mounts only while an alert shows, because browser modals stack in mount order.
  return question ? <AlertDialog question={question} /> : null;
}
