import { colors } from '@/ui/kit/theme';

/** What the page reports after every change of the body. Line breaks and pictures don't count. */
export type BodySummary = { length: number; pictureCount: number };

/** Each picture's `src` is only its index in the list of inserted photos, which the app keeps. */
export type Draft = { title: string; html: string };

export type EditorMessage =
  | { type: 'ready' }
  | { type: 'focus'; isInBody: boolean }
  | ({ type: 'change' } & BodySummary)
  | { type: 'response'; id: number; text: string }
  | ({ type: 'draft' } & Draft);

export type EditorCommand =
  | { type: 'getTitleText' | 'getContentHtml'; id: number }
  | { type: 'prepareInsert' | 'blur' }
  | { type: 'insertImage'; src: string }
  | ({ type: 'restore'; photos: readonly string[] } & Draft);

const { text, line } = colors.light;

const style = `
  * { box-sizing: border-box; outline: 0; -webkit-tap-highlight-color: transparent; }
  html { height: 100%; scrollbar-width: none; scroll-padding-bottom: 40px; }
  body {
    display: flex; flex-direction: column; min-height: 100%; margin: 0; padding: 0 16px;
    color: ${text}; caret-color: ${colors.action};
    font: 16px/28px -apple-system, system-ui, sans-serif;
  }
  #title {
    width: 100%; padding: 12px 0; border: 0; border-bottom: 1px solid ${line}; border-radius: 0;
    color: inherit; background: none; font: inherit; font-size: 18px; font-weight: 600;
  }
  #body { flex: 1 0 auto; padding: 12px 0 40px; overflow-wrap: break-word; }
  #title::placeholder, #body.empty::before { color: ${colors.disabled}; font-weight: 400; }
  #body.empty::before { content: attr(aria-placeholder); position: absolute; }
  /* Not a block, which Backspace can't remove. As wide as a line, so that no text stands beside it. */
  #body img { width: 100%; margin: 8px 0; border-radius: 3px; vertical-align: top; }
`;

// The script is a string because Hermes doesn't keep function source for `toString()`.
const script = String.raw`
  const title = document.getElementById('title');
  const body = document.getElementById('body');
  const pictures = body.getElementsByTagName('img');
  let photos = [];
  let caret;

  function post(message) {
    const json = JSON.stringify(message);
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(json);
    else parent.postMessage(json, '*');
  }

  const isEmpty = () => !body.textContent && !pictures.length;

  // The HTML holds whole photos, so it is read only when the app asks for it.
  function reportChange() {
    body.classList.toggle('empty', isEmpty());
    post({ type: 'change', length: body.textContent.length, pictureCount: pictures.length });
  }

  function saveCaret() {
    const range = getSelection().rangeCount ? getSelection().getRangeAt(0) : undefined;
    if (range && body.contains(range.commonAncestorContainer)) caret = range.cloneRange();
  }

  // Sending the photos themselves would take a slow phone seconds.
  function postDraft() {
    const copy = document.implementation.createHTMLDocument('').importNode(body, true);
    for (const picture of copy.querySelectorAll('img')) {
      picture.setAttribute('src', photos.indexOf(picture.getAttribute('src')));
    }
    post({ type: 'draft', title: title.value, html: copy.innerHTML });
  }

  function insertImage(src) {
    photos.push(src);
    body.focus();
    if (caret) {
      getSelection().removeAllRanges();
      getSelection().addRange(caret);
    } else {
      getSelection().selectAllChildren(body);
      getSelection().collapseToEnd();
    }
    const range = getSelection().getRangeAt(0);
    const picture = Object.assign(new Image(), { src });
    const lineEnd = document.createElement('br');
    range.deleteContents();
    range.insertNode(lineEnd);
    lineEnd.before(picture);
    // The caret needs a line below the picture.
    const next = lineEnd.nextSibling;
    const hasLine = next && (next.textContent || next.nodeName === 'BR');
    if (!hasLine) lineEnd.after(document.createElement('br'));
    range.setStartAfter(lineEnd);
    range.collapse(true);
    getSelection().removeAllRanges();
    getSelection().addRange(range);
    picture.onload = () => picture.scrollIntoView({ block: 'end' });
    reportChange();
  }

  const commands = {
    getTitleText: ({ id }) => post({ type: 'response', id, text: title.value }),
    getContentHtml: ({ id }) => post({ type: 'response', id, text: isEmpty() ? '' : body.innerHTML }),
    prepareInsert() {
      saveCaret();
      // On iPhones the photo picker leaves the page visible.
      postDraft();
    },
    insertImage: ({ src }) => insertImage(src),
    restore(draft) {
      photos = draft.photos;
      title.value = draft.title;
      body.innerHTML = draft.html.replace(/(<img src=")(\d+)/g, (_, start, index) => start + photos[index]);
      reportChange();
      // If the page was hidden before this, it has sent an empty draft.
      postDraft();
    },
    blur() {
      title.blur();
      body.blur();
      getSelection().removeAllRanges();
      post({ type: 'focus', isInBody: false });
    },
  };

  // Listen in the capture phase: Android dispatches the event on the document, without bubbling.
  addEventListener('message', event => {
    if (event.source && event.source !== parent) return;
    const command = JSON.parse(event.data);
    commands[command.type](command);
  }, true);

  // A paste is reduced to plain text, with its line breaks as <br>.
  body.addEventListener('paste', event => {
    event.preventDefault();
    const holder = document.createElement('div');
    holder.textContent = event.clipboardData.getData('text/plain');
    const html = holder.innerHTML.replace(/\r?\n/g, '<br>');
    if (html) document.execCommand('insertHTML', false, html);
  });
  for (const type of ['dragover', 'drop']) addEventListener(type, event => event.preventDefault());

  body.addEventListener('input', reportChange);
  document.addEventListener('selectionchange', saveCaret);
  body.addEventListener('focus', () => post({ type: 'focus', isInBody: true }));
  // A press on the app's toolbar blurs the whole page. The body then still counts as focused. This
  // waits for the end of the event, because until then the page seems to have the focus.
  body.addEventListener('blur', () => setTimeout(() => {
    const isLeft = document.hasFocus() && document.activeElement !== body;
    if (isLeft) post({ type: 'focus', isInBody: false });
  }));
  title.addEventListener('focus', () => post({ type: 'focus', isInBody: false }));
  title.addEventListener('keydown', event => {
    // Safari ends the composition before this event, and marks it only by the code 229.
    if (event.key !== 'Enter' || event.isComposing || event.keyCode === 229) return;
    event.preventDefault();
    body.focus();
  });

  // The system may end a hidden page's process.
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) postDraft();
  });

  post({ type: 'ready' });
`;

const policy =
  "default-src 'none'; img-src data:; style-src 'unsafe-inline'; script-src 'unsafe-inline'";

/** The editable page: a title field over a body that takes text and pictures. */
export const editorPage = `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<style>${style}</style>
<input id="title" aria-label="标题" placeholder="请输入标题（不超过40个字）" autocomplete="off" enterkeyhint="next">
<div id="body" class="empty" contenteditable="true" role="textbox" aria-multiline="true" aria-label="正文" aria-placeholder="正文从这里开始"></div>
<script>${script}</script>
</html>`;
