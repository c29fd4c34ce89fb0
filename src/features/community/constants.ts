import { IsAndroid } from '@/foundation/constants';

/** Limits of the forum. Lengths count UTF-16 units. */
export const CommunityConstants = Object.freeze({
  IMAGE_WIDTH_MAX: 2048,
  IMAGE_HEIGHT_MAX: 3072,
  IMAGE_QUALITY: IsAndroid ? 0.9 : 0.88,
  /** Turns the picker's base64 data into a data URI, in posts and in the chat. */
  BASE64_JPEG_PREFIX: 'data:image/jpeg;base64,',
  REPLY_LIMIT: 300,
  POST_TITLE_LENGTH_MAX: 40,
  POST_BODY_LENGTH_MIN: 5,
  POST_BODY_LENGTH_MAX: 3000,
  /** The maximum number of pictures in one post. */
  IMAGE_LIMIT: 5,
  IMAGE_LIMIT_FORUM_ADMIN: 99,
});
