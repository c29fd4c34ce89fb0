import { ask } from '@/platform/ask';
import { pickPictureFrom } from '@/platform/imagePicker';

export type PickImageOptions = {
  title: string;
  takePhotoButtonTitle: string;
  chooseFromLibraryButtonTitle: string;
  cancelButtonTitle: string;
  maxWidth?: number;
  maxHeight?: number;
  /** Of the JPEG, from 0 to 1. */
  quality?: number;
};

export type PickImageResponse = {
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

/**
 * Lets the user take a photo or choose one. The camera's permission is asked for when a photo is to
 * be taken; refusing it ends the matter without a word. The system's own library needs none.
 */
export async function pickImage(
  options: PickImageOptions,
  onResponse: (response: PickImageResponse) => void,
  onError?: (failure: unknown) => void,
): Promise<void> {
  const choice = await ask(options.title, undefined, [
    { text: options.takePhotoButtonTitle },
    { text: options.chooseFromLibraryButtonTitle },
    { text: options.cancelButtonTitle, style: 'cancel' },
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
  }
}
