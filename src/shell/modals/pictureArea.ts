import { StyleSheet, type ViewStyle } from 'react-native';
import { height, width } from '@/foundation/constants';
import type { TutorialPage } from './introPages';

type Area = NonNullable<TutorialPage['button']>;

/** The pixel size of every page's picture. */
const PAGE = { width: 750, height: 1334 };

/**
 * Converts an area of a full-screen picture into a position in the window. Most phones are taller
 * than the pictures, which are then cropped or letterboxed, and the area must follow the picture.
 */
export function pictureArea(area: Area, resizeMode: 'cover' | 'contain'): ViewStyle {
  if (area.width === 1 && area.height === 1) return StyleSheet.absoluteFill;
  const choose = resizeMode === 'cover' ? Math.max : Math.min;
  const scale = choose(width / PAGE.width, height / PAGE.height);
  const scaled = { width: PAGE.width * scale, height: PAGE.height * scale };
  return {
    position: 'absolute',
    left: (width - scaled.width) / 2 + scaled.width * area.left,
    top: (height - scaled.height) / 2 + scaled.height * area.top,
    width: scaled.width * area.width,
    height: scaled.height * area.height,
  };
}
