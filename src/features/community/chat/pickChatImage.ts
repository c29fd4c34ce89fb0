import { pickImage } from '@/ui/kit/pictures/pickImage';
import { CommunityConstants } from '../constants';

/** Picks a JPEG as a data URI. It is kept small because it is sent inside the message. */
export const pickChatImage = (onPicked: (image: string) => void) =>
  pickImage(
    {
      title: '发送图片',
      maxWidth: 1024,
      maxHeight: 1024,
      quality: 0.3,
    },
    ({ data }) => data && onPicked(CommunityConstants.BASE64_JPEG_PREFIX + data),
  );
