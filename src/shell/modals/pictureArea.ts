import { StyleSheet, type ViewStyle } from 'react-native';
import { height, width } from '@/foundation/constants';
import type { TutorialPage } from './introPages';

type Area = NonNullable<TutorialPage['button']>;

/** The size that all pages are drawn in. */
const PAGE = { width: 750, height: 1334 };

export const WHOLE_PAGE: Area = { left: 0, top: 0, width: 1, height: 1 };

/**
 * Where an area of a full-screen picture lies in the window. Most phones are longer than the
 * pictures, which are then cropped or stand between two bars, so the area moves with the picture.
 */
export function pictureArea(area: Area, resizeMode: 'cover' | 'contain'): ViewStyle {
  if (area.width === 1 && area.height === 1) return StyleSheet.absoluteFill;
  const choose = resizeMode === 'cover' ? Math.max : Math.min;
  const scale = choose(width / PAGE.width, height / PAGE.height);
  const drawn = { width: PAGE.width * scale, height: PAGE.height * scale };
  return {
    position: 'absolute',
    left: (width - drawn.width) / 2 + drawn.width * area.left,
    top: (height - drawn.height) / 2 + drawn.height * area.top,
    width: drawn.width * area.width,
    height: drawn.height * area.height,
  };
}
