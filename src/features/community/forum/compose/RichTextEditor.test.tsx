import { act, render } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import type { WebPageProps } from '@/platform/WebPage';
import type { EditorCommand, EditorMessage } from './editorPage';
import { RichTextEditor, type RichTextEditorHandle } from './RichTextEditor';

const commands: EditorCommand[] = [];
let post: (message: EditorMessage) => void;

function MockPage({ ref, onMessage }: WebPageProps) {
  post = message => act(() => onMessage?.(JSON.stringify(message)));
  useImperativeHandle(ref, () => ({
    goBack: () => {},
    postMessage: json => commands.push(JSON.parse(json)),
  }));
  return null;
}
jest.mock('@/platform/WebPage', () => ({ WebPage: (props: WebPageProps) => MockPage(props) }));

function renderEditor() {
  const editor = createRef<RichTextEditorHandle>();
  render(
    <RichTextEditor ref={editor} onContentChange={() => {}} onContentFocusChange={() => {}} />,
  );
  post({ type: 'ready' });
  return editor;
}

test('a new page gets the draft, and the photo that was picked while there was none', () => {
  const editor = renderEditor();
  expect(commands).toEqual([]);
  editor.current?.insertImage({ src: 'first' });
  post({ type: 'draft', title: '标题', html: '正文<img src="0"><br>' });
  editor.current?.insertImage({ src: 'second' });
  post({ type: 'ready' });
  expect(commands.at(-1)).toEqual({
    type: 'restore',
    title: '标题',
    html: '正文<img src="0"><br><img src="1"><br><br>',
    photos: ['first', 'second'],
  });
});

test('a new page answers what its predecessor was asked', async () => {
  const html = renderEditor().current?.getContentHtml();
  post({ type: 'ready' });
  const [restore, read] = commands.slice(-2);
  expect([restore.type, read.type]).toEqual(['restore', 'getContentHtml']);
  if ('id' in read) post({ type: 'response', id: read.id, text: '正文' });
  expect(await html).toBe('正文');
});
