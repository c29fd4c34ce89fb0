/*
 * Draws large outlines of balls and a game pad from shared paths. The paths lie around the origin,
 * so each icon scales them and moves them into its view box. Strokes scale too: the basketball
 * reaches 2.68 * (100 + 2.425), about 274.5, exactly the edge.
 */
import { Circle, G, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { basketballSeams, football } from './balls';
import { Drawing } from './draw';
import { padBody, padButtons } from './pad';

/** The large emblems behind the summary of an entered contest. */

export const getBasketballIcon = () => (
  <Drawing width={274.5} height={274.5} viewBox="0 0 549 549">
    <G
      transform="translate(274.5 274.5) rotate(-18) scale(2.68)"
      stroke={colors.sports.soccer}
      strokeWidth={4.85}
    >
      <Circle r={100} />
      <Path d={basketballSeams} />
    </G>
  </Drawing>
);

/**
 * The nearly square view box is fitted by height into 277 × 225, which leaves about 25 layout
 * units free on either side.
 */
export const getSoccerIcon = (color = colors.sports.soccer) => (
  <Drawing width={277} height={225} viewBox="0 0 554 550">
    <G transform="translate(277 275) scale(2.68)">
      <Circle r={100} stroke={color} strokeWidth={4.85} />
      <Path d={football.patches} fill={color} />
      <Path d={football.seams} stroke={color} strokeWidth={4.85} />
    </G>
  </Drawing>
);

export const getEsportsIcon = (color = colors.sports.esports) => (
  <Drawing width={202} height={151} viewBox="0 0 404 302">
    <G transform="translate(202 129.5) scale(3.85)">
      <Path d={padBody} stroke={color} strokeWidth={2.86} strokeLinejoin="round" />
      <Path d={padButtons} fill={color} />
    </G>
  </Drawing>
);
