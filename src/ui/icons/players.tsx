import { G, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, type Side } from './draw';
import { words } from './words.generated';

/** The icon before a player's projected points. */
export const ProjectedPointsTeal = (ring = colors.hues.teal, letter = '#01DFB2') => (
  <Drawing width="17" height="20" viewBox="0 -3 35 35">
    <G transform="translate(.5 -2.5)">
      <Path d="M30.08 6.14A17 17 0 1 0 29.63 28.37" stroke={ring} strokeLinecap="round" />
      <Path d={words.projected} fill={letter} />
    </G>
  </Drawing>
);

/** The icon of the button that swaps a player. */
export const playerExchangeIcon = (width: Side, height: Side, fill = colors.hues.azure) => (
  <Drawing width={width} height={height} viewBox="0 0 30 26">
    <G fill={fill}>
      <Path d="M23.6 0L30 6.3L23.6 12.75zM23.6 12.86L30 19.2L23.6 25.6z" />
      <Path
        d="M0 19.25H7.5L16.7 6.35H23.7M0 6.35H7.5L9.3 8.8M14.9 16.7L16.7 19.25H23.7"
        fill="none"
        stroke={fill}
        strokeWidth={4.3}
        strokeLinejoin="round"
      />
    </G>
  </Drawing>
);
