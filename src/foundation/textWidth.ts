// Text is truncated by display width, in units of half a Chinese character.

/**
 * The text of a field without the U+2006 that iOS puts between the syllables of unfinished pinyin, as
 * in "n b a". Call this only when the text is used: a field that gets another value back ends the
 * composition.
 */
export const typedText = (text: string) => text.replaceAll('\u2006', '');

/** The width of one code unit: 1 for Latin and half-width forms, else 2. */
export function getCharLength(code: number, upperCaseWide = false): number {
  if (upperCaseWide && code >= 65 && code <= 90) return 2;
  return (code >= 1 && code <= 126) || (code >= 0xff60 && code <= 0xff9f) ? 1 : 2;
}

export function getStringLength(text?: string | null, upperCaseWide = false): number {
  let length = 0;
  for (let index = 0; index < (text?.length ?? 0); index += 1) {
    length += getCharLength(text?.charCodeAt(index) ?? 0, upperCaseWide);
  }
  return length;
}

const isFirstHalf = (code: number) => code >= 0xd800 && code <= 0xdbff;
const isSecondHalf = (code: number) => code >= 0xdc00 && code <= 0xdfff;

/** Truncates text to the given width. A wide last character may exceed it by one unit. */
export function sliceString(text?: string | null, width?: number, upperCaseWide = false): string {
  if (!text || !width) return '';
  let length = 0;
  let end = 0;
  while (end < text.length && length < width) {
    length += getCharLength(text.charCodeAt(end), upperCaseWide);
    end += 1;
  }
  // An emoji is a surrogate pair, which must not be split.
  const splitsPair = isFirstHalf(text.charCodeAt(end - 1)) && isSecondHalf(text.charCodeAt(end));
  return text.slice(0, splitsPair ? end + 1 : end);
}

export const isAsciiControlChar = (text: string | null | undefined, index: number): boolean =>
  !!text && text.charCodeAt(index) < 32;

/** Truncates a name to fit. A value that isn't a string is returned unchanged. */
export function getSimplifiedName<Name>(
  text: Name,
  width = 10,
  upperCaseWide = false,
  ellipsis = true,
): Name | string {
  if (text == null || text === '') return '';
  if (typeof text !== 'string' || getStringLength(text, upperCaseWide) <= width) return text;
  return `${sliceString(text, width, upperCaseWide)}${ellipsis ? '...' : ''}`;
}

export const getSimplifiedNick = (nickname?: string | null): string =>
  getSimplifiedName(nickname, 16) ?? '';
