/*
 * Draws the marks that go with posts, from a writing invitation to the end of a list. Most of them
 * stretch fixed view box coordinates to the size the caller gives, while digestPost has a size of
 * its own. Colours come from the theme except in communityAllLoadedIcon, which uses one colour
 * from the caller for the sheet and its text lines. The order of the shapes matters in digestPost:
 * the white band hides the middle of the bookmark, and the word must come after the band to be
 * seen.
 */
import { Path, Polygon } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round, type Side, type SvgIconProps } from './draw';
import { words } from './words.generated';

/** Marks of forum posts. */

/** Invites users to write an article. */
export const articleIcon = (width: Side, height: Side) => (
  <Drawing width={width} height={height} viewBox="0 0 83 87">
    <Path
      d="M33.3 84.72H8.9A6.7 6.7 0 0 1 2.2 78.02V8.9A6.7 6.7 0 0 1 8.9 2.2H66.62A6.7 6.7 0 0 1 73.32 8.9V36.9M17.73 23.9H53.35M17.73 36.95H46.7M17.73 49.98H35.58"
      stroke={colors.hues.azure}
      strokeWidth={4.4}
      {...round}
    />
    <Path
      d="M42.5 84L43.9 77.7L75.8 45.86L81.42 51.5L48.9 83z"
      stroke={colors.accent}
      strokeWidth={3}
      strokeLinejoin="round"
    />
  </Drawing>
);

/**
 * The frame runs from the middle of the top edge around the left and bottom to the middle of the
 * right edge, which leaves the upper right quarter open for the arrow. Its inset of 1.57 is half
 * the line width of 3.14, so the line touches the view box at the top, left and bottom (42.43 +
 * 1.57 = 44) without being cut. The arrow's head ends at 43.27 + 1.57 = 44.84, which is why the
 * box is 45 wide.
 */
export const sharePostIcon = (width: Side, height: Side) => (
  <Drawing width={width} height={height} viewBox="0 0 45 44">
    <Path
      d="M22 1.57H6.57A5 5 0 0 0 1.57 6.57V37.43A5 5 0 0 0 6.57 42.43H37.43A5 5 0 0 0 42.43 37.43V22"
      stroke={colors.light.text}
      strokeWidth={3.14}
      strokeLinecap="round"
    />
    <Path
      d="M17.2 26.9L42.5 2.2M32.2 1.57H43.27V12.6"
      stroke={colors.accent}
      strokeWidth={3.14}
      {...round}
    />
  </Drawing>
);

/** The ribbon behind the label of a pinned post. */
export const pinToTopBkg = ({ width, height }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 57 60">
    <Polygon
      points="0,0 57,0 57,60 52.44,55 47.4,59.6 42.44,55 38.15,60 33.86,55 28.9,59.6 23.86,55 19.36,60 14.86,55 9.9,59.6 4.86,55 0,60"
      fill={colors.hues.azure}
    />
  </Drawing>
);

/** A sheet with a folded corner below the last post. */
export const communityAllLoadedIcon = (width: Side, height: Side, fill: string) => (
  <Drawing width={width} height={height} viewBox="0 0 57 57">
    <Path
      d="M4.3 0H52.63A4.3 4.3 0 0 1 56.93 4.3V33.9L33.8 56.98H4.3A4.3 4.3 0 0 1 0 52.68V4.3A4.3 4.3 0 0 1 4.3 0zM5.35 3.3A2 2 0 0 0 3.35 5.3V51.58A2 2 0 0 0 5.35 53.58H32.2V32.2H53.58V5.3A2 2 0 0 0 51.58 3.3zM37.5 35.5A2 2 0 0 0 35.5 37.5V51.08L51.08 35.5z"
      fill={fill}
    />
    <Path
      d="M15.08 15.03H41.89M15.08 25.72H41.89M15.08 36.45H20.47"
      stroke={fill}
      strokeWidth={3.4}
      strokeLinecap="round"
    />
  </Drawing>
);

/** The icon before the heading of the featured posts. */
export const digestPost = () => (
  <Drawing width={22.5} height={19} viewBox="0 0 43 38">
    <Path
      d="M8.4 36.5V2.8A1.8 1.8 0 0 1 10.2 1H32.6A1.8 1.8 0 0 1 34.4 2.8V36.5L21.4 33.3z"
      fill={colors.white}
      stroke={colors.light.text}
      strokeLinejoin="round"
    />
    <Path
      d="M2.5 7.1Q21.5 11.5 40.5 7.1A2 2 0 0 1 42.5 9.1V28.8A2 2 0 0 1 40.5 30.8Q21.5 25.7 2.5 30.8A2 2 0 0 1 .5 28.8V9.1A2 2 0 0 1 2.5 7.1z"
      fill={colors.white}
      stroke={colors.light.text}
    />
    <Path d={words.nice} fill={colors.dark.card} />
  </Drawing>
);
