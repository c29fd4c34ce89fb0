import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { fitWithin, type SizeLimits } from './fitWithin';

type PickOptions = SizeLimits & {
  /** JPEG quality from 0 to 1. */
  quality: number;
  allowsEditing?: boolean;
};

type PickedPicture =
  | { kind: 'picked'; base64: string; uri: string; width: number; height: number }
  | { kind: 'cancelled' }
  /** Once the system no longer asks, access can be granted only in its settings. */
  | { kind: 'refused'; wasAsked: boolean }
  | { kind: 'failed' };

export type PictureSource = 'camera' | 'library';

/** Picks one picture as a JPEG. The system's photo picker needs no permission; the camera does. */
export async function pickPictureFrom(
  source: PictureSource,
  { quality, allowsEditing = false, ...limits }: PickOptions,
): Promise<PickedPicture> {
  try {
    if (source === 'camera') {
      const { granted, canAskAgain } = await ImagePicker.getCameraPermissionsAsync();
      if (!granted && !(await ImagePicker.requestCameraPermissionsAsync()).granted) {
        return { kind: 'refused', wasAsked: canAskAgain };
      }
    }
    const options = { mediaTypes: 'images' as const, allowsEditing };
    const result = await (source === 'camera'
      ? ImagePicker.launchCameraAsync(options)
      : ImagePicker.launchImageLibraryAsync(options));
    const picture = result.assets?.[0];
    if (result.canceled || !picture) return { kind: 'cancelled' };
    return await shrink(picture, limits, quality);
  } catch {
    return { kind: 'failed' };
  }
}

async function shrink(
  { uri, width, height }: ImagePicker.ImagePickerAsset,
  limits: SizeLimits,
  quality: number,
): Promise<PickedPicture> {
  const editor = ImageManipulator.manipulate(uri);
  if (width > limits.maxWidth || height > limits.maxHeight) {
    editor.resize(fitWithin({ width, height }, limits));
  }
  const image = await editor.renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality, base64: true });
  if (!saved.base64) return { kind: 'failed' };
  return { ...saved, kind: 'picked', base64: saved.base64 };
}
