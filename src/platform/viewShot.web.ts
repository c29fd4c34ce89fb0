import type * as Phone from './viewShot';

const capture: typeof Phone.captureToDataUri = async (view, { format = 'png', quality } = {}) => {
  // Loaded on demand, because the package is large and start-up doesn't need it.
  const { default: html2canvas } = await import('html2canvas');
  const element = ('current' in view ? view.current : view) as HTMLElement | null;
  if (!element) throw new Error('The view has unmounted.');

  const canvas = document.createElement('canvas');
  const { width, height } = element.getBoundingClientRect();
  canvas.width = Math.ceil(width) * devicePixelRatio;
  canvas.height = Math.ceil(height) * devicePixelRatio;
  // Texts are placed as wide as a copy of the page measures them, so both need the same fonts: the
  // canvas chooses them by its language, and the copy lacks those that a script has loaded.
  canvas.lang = document.documentElement.lang;
  const onclone = (copy: Document) => {
    for (const face of document.fonts) copy.fonts.add(face);
  };
  await html2canvas(element, { canvas, onclone, useCORS: true });
  return canvas.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png', quality);
};

export const captureToFile: typeof Phone.captureToFile = capture;
export const captureToDataUri: typeof Phone.captureToDataUri = capture;
