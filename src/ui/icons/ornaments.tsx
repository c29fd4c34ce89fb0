import { G, Path, Polygon } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, type Side, type SvgIconProps } from './draw';

const kda = (
  <>
    <Path d="M0 17.5L35 0L70 17.5V21L35 6.5L0 21z" />
    <Path d="M6 25.3L35 12.6L64 25.3V26H62.4L35 14L7.6 26H6z" />
  </>
);

/** Ornaments over and under the figure for kills, deaths and assists. */
export const kdaTop = (width: Side = 70, height: Side = 26, color = '#C7BA94') => (
  <Drawing width={width} height={height} viewBox="0 0 70 26">
    <G fill={color}>{kda}</G>
  </Drawing>
);

export const kdaBottom = (width: Side = 70, height: Side = 26, color = '#C7BA94') => (
  <Drawing width={width} height={height} viewBox="0 0 70 26">
    <G fill={color} transform="rotate(180 35 13)">
      {kda}
    </G>
  </Drawing>
);

/** A band of a progress bar whose ends slant; it is drawn 39 units high. */
export const celebProgressBg = ({ width, height, color = colors.hues.peach }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
    <Polygon
      points={`0.142451347,0 ${Number(width) - 16.5},0 ${width},${height} 32.338716,39`}
      fill={color}
    />
  </Drawing>
);

/** The line under the start time of a guess game, sweeping up at its end. */
export const predictionTimeCounterBg = ({ width, height }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 270 42">
    <Path
      d="M0 41.5H208.575867C234 41.5 243 .72690536 268.579979 .72690536"
      stroke={colors.light.line}
    />
  </Drawing>
);
