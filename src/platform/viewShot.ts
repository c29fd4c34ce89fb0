import type { RefObject } from 'react';
import type { View } from 'react-native';

export type PictureOptions = { format?: 'jpg' | 'png'; quality?: number };

type Target = RefObject<View | null> | View;

async function capture(view: Target, options: PictureOptions & { result: 'tmpfile' | 'data-uri' }) {
  // Loaded on demand, because start-up doesn't need it.
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view as RefObject<View>, options);
}

/** Both functions reject if the view has unmounted. In a browser both return a data URI. */
export const captureToFile = (view: Target, options?: PictureOptions): Promise<string> =>
  capture(view, { ...options, result: 'tmpfile' });

export const captureToDataUri = (view: Target, options?: PictureOptions): Promise<string> =>
  capture(view, { ...options, result: 'data-uri' });
