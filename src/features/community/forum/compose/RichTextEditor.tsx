import { type Ref, useImperativeHandle, useRef } from 'react';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { type BodySummary, type EditorCommand, type EditorMessage, editorPage } from './editorPage';

export type RichTextEditorHandle = {
  /** Both give "" before the page is ready, and `undefined` if it no longer answers. */
  getTitleText(): Promise<string | undefined>;
  getContentHtml(): Promise<string | undefined>;
  /** Keeps the caret's place for the next `insertImage`. */
  prepareInsert(): void;
  insertImage(image: { src: string }): void;
  blur(): void;
};

type Props = {
  ref: Ref<RichTextEditorHandle>;
  onContentChange: (summary: BodySummary) => void;
  onContentFocusChange: (isFocused: boolean) => void;
};

const source = { html: editorPage };
/** The system may end a web view's process, and the user must still be able to leave. */
const ANSWER_MS = 10_000;

/** The post editor's page in a web view, and the bridge to it. */
export function RichTextEditor({ ref, onContentChange, onContentFocusChange }: Props) {
  const page = useRef<WebPageHandle>(null);
  const isReady = useRef(false);
  const lastId = useRef(0);
  const waiting = useRef(new Map<number, (text?: string) => void>()).current;

  useImperativeHandle(ref, () => {
    const send = (command: EditorCommand) => page.current?.postMessage(JSON.stringify(command));
    const read = (type: 'getTitleText' | 'getContentHtml') =>
      new Promise<string | undefined>(resolve => {
        if (!isReady.current) return resolve('');
        const id = ++lastId.current;
        const answer = (text?: string) => {
          clearTimeout(timer);
          waiting.delete(id);
          resolve(text);
        };
        const timer = setTimeout(answer, ANSWER_MS);
        waiting.set(id, answer);
        send({ type, id });
      });
    return {
      getTitleText: () => read('getTitleText'),
      getContentHtml: () => read('getContentHtml'),
      prepareInsert: () => send({ type: 'prepareInsert' }),
      insertImage: ({ src }) => send({ type: 'insertImage', src }),
      blur: () => send({ type: 'blur' }),
    };
  }, [waiting]);

  const onMessage = useStableCallback((json: string) => {
    const message: EditorMessage = JSON.parse(json);
    if (message.type === 'ready') isReady.current = true;
    else if (message.type === 'focus') onContentFocusChange(message.isInBody);
    else if (message.type === 'change') onContentChange(message);
    else waiting.get(message.id)?.(message.text);
  });

  return <WebPage ref={page} isEditor label="帖子编辑器" source={source} onMessage={onMessage} />;
}
