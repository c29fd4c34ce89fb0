import { Path } from 'react-native-svg';

/** The background of a position badge, rounded at the top left and the bottom right. */
export const Plate = ({ color, height = 35 }: { color: string; height?: number }) => (
  <Path d={`M6 0H46V${height - 6}A6 6 0 0 1 40 ${height}H0V6A6 6 0 0 1 6 0z`} fill={color} />
);
