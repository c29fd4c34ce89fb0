/** The text before, of and after the last occurrence of the keyword, in any case of letters. */
export function splitAtMatch(text: string, keyword: string): [string, string, string] {
  const literal = keyword.replace(/[.?*+^$[\]\\(){}|-]/g, '\\$&');
  // A keyword of any length can be typed, and an expression's size is limited.
  const match =
    keyword.length <= text.length && new RegExp(`^(.*)(${literal})(.*)$`, 'is').exec(text);
  return match ? [match[1], match[2], match[3]] : [text, '', ''];
}
