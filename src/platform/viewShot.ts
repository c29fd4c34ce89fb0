import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

export type PictureOptions = { format?: 'jpg' | 'png'; quality?: number };

type Target = RefObject<View | null> | View;

/** Both fail when the view is no longer mounted. In a browser both give a data address. */
export const captureToFile = (view: Target, options?: PictureOptions): Promise<string> =>
  captureRef(view as RefObject<View>, { ...options, result: 'tmpfile' });

export const captureToDataUri = (view: Target, options?: PictureOptions): Promise<string> =>
  captureRef(view as RefObject<View>, { ...options, result: 'data-uri' });
