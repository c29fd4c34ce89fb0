import { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round, type Side } from './draw';

/** The centre line of a speech bubble's outline, 29 × 27. */
const bubble =
  'M4.5 0H24.5A4.5 4.5 0 0 1 29 4.5V16.8A4.5 4.5 0 0 1 24.5 21.3H18.3L18 27L11.4 21.3H4.5A4.5 4.5 0 0 1 0 16.8V4.5A4.5 4.5 0 0 1 4.5 0z';

export const commentIcon = (width: Side, height: Side, stroke = colors.light.text) => (
  <Drawing width={width} height={height} viewBox="0 0 32 31">
    <G transform="translate(1.5 1.5)">
      <Path d={bubble} stroke={stroke} strokeWidth={3} {...round} />
    </G>
  </Drawing>
);

export const clickableCommentIcon = (width: Side, height: Side) => (
  <Drawing width={width} height={height} viewBox="-1 -1 32 31">
    <G transform="translate(.5 .5)">
      <Path d={bubble} stroke={colors.light.text} strokeWidth={2} {...round} />
      <Rect x={8.5} y={9.2} width={12} height={3} fill={colors.accent} />
    </G>
  </Drawing>
);

/** The icon of the "newest replies" sort order. */
export const communityCommentLabel = (width: number, color: string) => (
  <Drawing width={width} height={(28 * width) / 32} viewBox="0 0 32 28">
    <Path
      d="M5.9 1.1H25.85A4.8 4.8 0 0 1 30.65 5.9V17.48A4.8 4.8 0 0 1 25.85 22.28H11.5L5.2 26.8V22.2A4.8 4.8 0 0 1 1.1 17.48V5.9A4.8 4.8 0 0 1 5.9 1.1z"
      stroke={color}
      strokeWidth={2.2}
      strokeLinejoin="round"
    />
    <G fill={color}>
      <Circle cx={8.57} cy={12.28} r={1.77} />
      <Circle cx={15.81} cy={12.28} r={1.77} />
      <Circle cx={23.06} cy={12.28} r={1.77} />
    </G>
  </Drawing>
);

export const getBubbleIcon = (width: number) => (
  <Drawing width={width} height={(35 * width) / 38} viewBox="0 0 38 35">
    <Path
      d="M11.4 7.3H33.25A4.1 4.1 0 0 1 37.35 11.4V24.5A4.1 4.1 0 0 1 33.25 28.6H20.5L14.4 33.4V28.6H11.4A4.1 4.1 0 0 1 7.3 24.5V11.4A4.1 4.1 0 0 1 11.4 7.3z"
      stroke="#D8D8D8"
      strokeWidth={1.3}
      strokeLinejoin="round"
    />
    <Path
      d="M30.24 3.8A4 4 0 0 0 26.6 .78H4.75A3.97 3.97 0 0 0 .78 4.75V18.05A4 4 0 0 0 3.8 21.85"
      stroke="#D8D8D8"
      strokeWidth={1.55}
      strokeLinecap="round"
    />
    <G fill="#D8D8D8">
      <Circle cx={15.2} cy={18.05} r={1.9} />
      <Circle cx={22.8} cy={18.05} r={1.9} />
      <Circle cx={30.4} cy={18.05} r={1.9} />
    </G>
  </Drawing>
);
