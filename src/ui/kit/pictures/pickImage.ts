import { IsIOS } from '@/foundation/constants';
import { ask } from '@/platform/ask';
import { pickPictureFrom } from '@/platform/imagePicker';
import { links } from '@/platform/links';

type PickImageOptions = {
  title: string;
  takePhotoButtonTitle?: string;
  chooseFromLibraryButtonTitle?: string;
  cancelButtonTitle?: string;
  maxWidth?: number;
  maxHeight?: number;
  /** The JPEG quality, from 0 to 1. */
  quality?: number;
};

type PickImageResponse = {
  didCancel?: boolean;
  /** The picture as base64 text of a JPEG. */
  data?: string;
  uri?: string;
  width?: number;
  height?: number;
  /** The file could not be read as a picture. */
  error?: string;
};

const FULL_SIZE = 4096;

/** iOS ends the app when this permission changes, and with it a half-written post. */
const loss = IsIOS ? '。打开后应用会重新启动，未提交的内容将丢失' : '';

async function offerSettings() {
  const choice = await ask('设置', `您未授权Zembrix使用相机，请在设置中打开${loss}`, [
    { text: '取消', style: 'cancel' },
    { text: '去设置' },
  ]);
  if (choice === 1) await links.openSettings();
}

/**
 * Lets the user take a photo or choose one. Taking one requests the camera permission; if that is
 * refused, no callback runs. The system's photo picker needs no permission.
 */
export async function pickImage(
  options: PickImageOptions,
  onResponse: (response: PickImageResponse) => void,
  onError?: (failure: unknown) => void,
): Promise<void> {
  const choice = await ask(options.title, undefined, [
    { text: options.takePhotoButtonTitle ?? '立即拍照' },
    { text: options.chooseFromLibraryButtonTitle ?? '从相册中选取' },
    { text: options.cancelButtonTitle ?? '取消', style: 'cancel' },
  ]);
  if (choice !== 0 && choice !== 1) return onResponse({ didCancel: true });

  const { maxWidth = FULL_SIZE, maxHeight = FULL_SIZE, quality = 1 } = options;
  const picked = await pickPictureFrom(choice === 0 ? 'camera' : 'library', {
    maxWidth,
    maxHeight,
    quality,
  });
  if (picked.kind === 'picked') {
    const { base64: data, uri, width, height } = picked;
    onResponse({ data, uri, width, height });
  } else if (picked.kind === 'cancelled') {
    onResponse({ didCancel: true });
  } else if (picked.kind === 'failed') {
    onResponse({ error: 'failed' });
    onError?.(picked);
  } else if (!picked.wasAsked) {
    await offerSettings();
  }
}
