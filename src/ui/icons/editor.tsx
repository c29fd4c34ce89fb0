/*
 * Draws toolbar icons from a height alone. Each width follows from the view box's proportions, so
 * icons given the same height line up without distortion or empty margins.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round } from './draw';

/** The toolbar icons of the post editor. */

const grey = colors.greys.hint;

/**
 * A height of 25 gives a width of 79 * 25 / 50 = 39.5.
 */
export const hideKeyboardIcon = (height: number) => (
  <Drawing width={(79 * height) / 50} height={height} viewBox="0 0 79 50">
    <Rect width={79} height={50} rx={10} fill="#ECEEF1" />
    <Path d="M26.3 17.7L39.5 31L52.7 17.7" stroke={grey} strokeWidth={4.4} {...round} />
  </Drawing>
);

/**
 * The radius is half the frame's height, which makes the ends semicircles.
 */
export const addTagsIcon = (height: number) => (
  <Drawing width={(77 * height) / 49} height={height} viewBox="0 0 77 49">
    <Rect x={1} y={1} width={75} height={47} rx={23.5} stroke={grey} strokeWidth={2} />
    <Path
      d="M35.9 8.4L31.4 39.6M46.6 8.4L42.1 39.6M28.4 16.48H50.6M27.4 31.57H49.6"
      stroke={grey}
      strokeWidth={2.9}
      strokeLinecap="round"
    />
  </Drawing>
);

/**
 * The path's second outline cuts the sky out of the picture, and the sun is painted into that
 * hole.
 */
export const insertImageIcon = (height: number) => (
  <Drawing width={(59 * height) / 47} height={height} viewBox="0 0 59 47">
    <Path
      d="M3 .08H56A3 3 0 0 1 59 3.08V43.98A3 3 0 0 1 56 46.98H3A3 3 0 0 1 0 43.98V3.08A3 3 0 0 1 3 .08zM3 3.06V38.3L16 21.3Q17.5 19.5 19 21.3L29.4 34.3L36.9 27.2Q38.4 25.8 39.9 27.2L51.5 38.3H55.85V3.06z"
      fill={grey}
    />
    <Circle cx={44.2} cy={14.8} r={5.8} fill={grey} />
  </Drawing>
);
