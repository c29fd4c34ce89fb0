/** Splits a text into [before, match, after] at the keyword's last occurrence, ignoring case. */
export function splitAtMatch(text: string, keyword: string): [string, string, string] {
  const literal = keyword.replace(/[.?*+^$[\]\\(){}|-]/g, '\\$&');
  // The length check keeps a huge keyword from exceeding the engine's regex size limit.
  const match =
    keyword.length <= text.length && new RegExp(`^(.*)(${literal})(.*)$`, 'is').exec(text);
  return match ? [match[1], match[2], match[3]] : [text, '', ''];
}
