import { fitWithin } from './fitWithin';
import type * as Phone from './imagePicker';

export type * from './imagePicker';

export const pickPictureFrom: typeof Phone.pickPictureFrom = async (source, options) => {
  const file = await chooseFile(source);
  if (!file) return { kind: 'cancelled' };
  try {
    const bitmap = await createImageBitmap(file);
    const { width, height } = fitWithin(bitmap, options);
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d');
    if (!context) return { kind: 'failed' };
    // JPEG has no transparency: the clear parts of a PNG would turn black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, width, height);
    context.drawImage(bitmap, 0, 0, width, height);
    const uri = canvas.toDataURL('image/jpeg', options.quality);
    const base64 = uri.slice(uri.indexOf(',') + 1);
    return { kind: 'picked', uri, base64, width, height };
  } catch {
    return { kind: 'failed' };
  }
};

function chooseFile(source: Phone.PictureSource): Promise<File | undefined> {
  return new Promise(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (source === 'camera') input.capture = 'environment';
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}
