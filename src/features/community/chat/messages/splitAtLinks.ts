// Quantifiers that can backtrack are bounded, so that no message makes the regex slow.
const URL = /(?:https?:\/\/|www\.)[!-~]+/;
const EMAIL = /[\w.+-]{1,64}@[\w-]{1,63}(?:\.[\w-]{1,63}){1,4}/;
const PHONE = /\+?\b\d{3,4}[- ]?\d{3,4}[- ]?\d{4,6}\b/;
const LINK = new RegExp(`(${URL.source}|${EMAIL.source}|${PHONE.source})`, 'i');

/** Splits a text into plain parts and links: URLs, e-mail addresses and phone numbers. */
export function splitAtLinks(text: string) {
  let end = 0;
  return text.split(LINK).map((words, index) => {
    const start = end;
    end += words.length;
    return { start, words, isLink: index % 2 === 1 };
  });
}
