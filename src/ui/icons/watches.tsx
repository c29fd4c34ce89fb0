import { Circle, G, Path } from 'react-native-svg';
import { Drawing, type Side } from './draw';

/** A stopwatch in a 38 × 42 view box. */
const Watch = ({ color }: { color: string }) => (
  <G stroke={color} strokeWidth={2.5}>
    <Circle cx={18.98} cy={22.9} r={17.7} />
    <Path d="M18.9 0V5M32.4 9.5L36.4 5.4M18.98 10.9V23.2L22.6 27.7" strokeLinejoin="round" />
    <Path
      d="M7.3 24.9A11.8 11.8 0 0 0 9.4 29.8M11.8 32.3A11.8 11.8 0 0 0 14.3 33.8"
      strokeWidth={1.6}
    />
  </G>
);

/** The icon beside a lineup's remaining minutes. */
export const StopWatch = (fill = '#576682', width: Side = 17, height: Side = 19) => (
  <Drawing width={width} height={height} viewBox="0 0 38 42">
    <Watch color={fill} />
  </Drawing>
);

/** Marks a player whose game is in progress. */
export const clockIcon = (width: Side = 30, height: Side = 33) => (
  <Drawing width={width} height={height} viewBox="0 0 30 33">
    <G transform="scale(.775)">
      <Watch color="#2D6DCD" />
    </G>
  </Drawing>
);

/** The icon of the "newest posts" sort order. */
export const communityClockLabel = (width: Side, color: string) => (
  <Drawing width={width} height={width} viewBox="0 0 31 31">
    <G stroke={color} strokeWidth={2.6}>
      <Circle cx={15.5} cy={15.5} r={13.7} />
      <Path d="M16 7.1V17.5L8.9 20.3" strokeLinejoin="round" />
    </G>
  </Drawing>
);
