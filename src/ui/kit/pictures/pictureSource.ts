const WEB_OR_BASE64 = /^(https?:\/\/|data:image\/[\w.+-]+;base64,)/i;

/**
 * Whether an address that may come from another user is safe to show: a web address or a base64
 * picture. In browsers `Image` throws on a malformed inline SVG, which crashes the whole screen.
 */
export const isPictureUrl = (url: unknown): url is string =>
  typeof url === 'string' && WEB_OR_BASE64.test(url);

/** The `source` of an `Image` for such an address. */
export const pictureSource = (url?: string | null) =>
  isPictureUrl(url) ? { uri: url } : undefined;
