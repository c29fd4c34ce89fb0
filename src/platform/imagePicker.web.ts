import type * as Phone from './imagePicker';

export type * from './imagePicker';

export const pickPictureFrom: typeof Phone.pickPictureFrom = async (source, options) => {
  const file = await chooseFile(source);
  if (!file) return { kind: 'cancelled' };
  try {
    const bitmap = await createImageBitmap(file);
    const scale = Math.min(1, options.maxSize / Math.max(bitmap.width, bitmap.height));
    const canvas = document.createElement('canvas');
    canvas.width = Math.max(1, Math.round(bitmap.width * scale));
    canvas.height = Math.max(1, Math.round(bitmap.height * scale));
    canvas.getContext('2d')?.drawImage(bitmap, 0, 0, canvas.width, canvas.height);
    const uri = canvas.toDataURL('image/jpeg', options.quality);
    const base64 = uri.slice(uri.indexOf(',') + 1);
    return { kind: 'picked', uri, base64, width: canvas.width, height: canvas.height };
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
