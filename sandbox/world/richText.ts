import type { ForumContentItem } from '@/foundation/records';
import type { Uploads } from './uploads';

const names: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
};

const decode = (text: string): string =>
  text.replace(/&(#x?[\da-f]+|\w+);/gi, (whole, code: string) => {
    if (!code.startsWith('#')) return names[code.toLowerCase()] ?? whole;
    const number =
      code[1].toLowerCase() === 'x' ? Number.parseInt(code.slice(2), 16) : Number(code.slice(1));
    return number > 0 && number <= 0x10ffff ? String.fromCodePoint(number) : '';
  });

/** Parses the editor's HTML into paragraphs and pictures, and drops everything else. */
export function readRichText(html: string, uploads: Uploads): ForumContentItem[] {
  const items: ForumContentItem[] = [];
  let text = '';
  const endParagraph = () => {
    const paragraph = decode(text).trim();
    if (paragraph) items.push({ text: paragraph });
    text = '';
  };
  for (const part of html.replace(/<(script|style)[\s\S]*?<\/\1>/gi, '').split(/(<[^>]*>)/)) {
    if (!part.startsWith('<')) text += part;
    else if (/^<img\b/i.test(part)) {
      endParagraph();
      const source = /\ssrc\s*=\s*["'](data:image[^"']+)["']/i.exec(part)?.[1];
      if (source) items.push({ imageRef: uploads.addWithSize(source) });
    } else if (/^<\/?(p|div|br|li|h\d|blockquote)\b/i.test(part)) endParagraph();
  }
  endParagraph();
  return items;
}
