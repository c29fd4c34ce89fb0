import { type Ref, useImperativeHandle, useRef } from 'react';
import { typedText } from '@/foundation/textWidth';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import {
  type BodySummary,
  type Draft,
  type EditorCommand,
  type EditorMessage,
  editorPage,
} from './editorPage';

export type RichTextEditorHandle = {
  /** Both getters resolve with "" before the page is ready, and `undefined` on a timeout. */
  getTitleText(): Promise<string | undefined>;
  getContentHtml(): Promise<string | undefined>;
  /** Saves the caret's position for the next `insertImage`. */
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
/**
 * Reads time out so that the user can leave even if the page doesn't respond. The content holds whole
 * photos, which take a slow phone many seconds.
 */
const READ_TIMEOUTS_MS = { getTitleText: 10_000, getContentHtml: 60_000 };

type Read = { type: keyof typeof READ_TIMEOUTS_MS; finish: (text?: string) => void };

/** The post editor's page in a web view, and the bridge to it. */
export function RichTextEditor({ ref, onContentChange, onContentFocusChange }: Props) {
  const page = useRef<WebPageHandle>(null);
  const isReady = useRef(false);
  const lastId = useRef(0);
  const pendingReads = useRef(new Map<number, Read>()).current;
  const draft = useRef<Draft>({ title: '', html: '' });
  const photos = useRef<string[]>([]).current;
  const send = useStableCallback((command: EditorCommand) =>
    page.current?.postMessage(JSON.stringify(command)),
  );

  useImperativeHandle(ref, () => {
    const read = (type: Read['type']) =>
      new Promise<string | undefined>(resolve => {
        if (!isReady.current) return resolve('');
        const id = ++lastId.current;
        const finish = (text?: string) => {
          clearTimeout(timer);
          pendingReads.delete(id);
          resolve(text);
        };
        const timer = setTimeout(finish, READ_TIMEOUTS_MS[type]);
        pendingReads.set(id, { type, finish });
        send({ type, id });
      });
    return {
      getTitleText: () => read('getTitleText'),
      getContentHtml: () => read('getContentHtml'),
      prepareInsert: () => send({ type: 'prepareInsert' }),
      insertImage({ src }) {
        // The page may have gone while the user picked the photo. It then comes back with the draft.
        draft.current.html += `<img src="${photos.length}"><br><br>`;
        photos.push(src);
        send({ type: 'insertImage', src });
      },
      blur: () => send({ type: 'blur' }),
    };
  }, [pendingReads, photos, send]);

  const onMessage = useStableCallback((json: string) => {
    const message: EditorMessage = JSON.parse(json);
    if (message.type === 'ready') {
      // Not the first page: the system has ended its process.
      if (isReady.current) {
        send({ ...draft.current, photos, type: 'restore' });
        for (const [id, { type }] of pendingReads) send({ type, id });
      }
      isReady.current = true;
    } else if (message.type === 'draft') draft.current = message;
    else if (message.type === 'focus') onContentFocusChange(message.isInBody);
    else if (message.type === 'change') onContentChange(message);
    else pendingReads.get(message.id)?.finish(typedText(message.text));
  });

  return <WebPage ref={page} isEditor label="帖子编辑器" source={source} onMessage={onMessage} />;
}
