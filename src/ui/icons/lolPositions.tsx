import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { Drawing, type Side } from './draw';
import { Plate } from './positionPlate';

/** Lanes of the LOL map: the lit one is white, what isn't played is a darker gold. */

const white = '#FFFFFF';
const gold = '#B3A16C';
const dimGold = '#AD9F76';

const badge =
  (width: number, glyph: ReactNode) =>
  (w: Side = width, h: Side = 35) => (
    <Drawing width={w} height={h} viewBox={`0 0 ${width} 35`}>
      <Plate color="#DBC893" />
      {glyph}
    </Drawing>
  );

/** Along the top and left edges of the map, and along the bottom and right edges. */
const topLane = 'M14 7H29.5L25.5 12.2H18.7A1.5 1.5 0 0 0 17.2 13.7V20.5L12 24.5V9A2 2 0 0 1 14 7z';
const bottomLane =
  'M32 29H16.5L20.5 23.8H27.3A1.5 1.5 0 0 0 28.8 22.3V15.5L34 11.5V27A2 2 0 0 1 32 29z';

const map = (top: string, bottom: string, base: string) => (
  <>
    <Circle cx={23.3793103} cy={18.3793103} r={3.79310345} fill={base} />
    <Path d={topLane} fill={top} />
    <Path d={bottomLane} fill={bottom} />
  </>
);

export const lolTop = badge(47, map(white, gold, dimGold));
export const lolAdc = badge(47, map(dimGold, white, dimGold));

export const lolMid = badge(
  46,
  <>
    <Path d={topLane} fill={gold} />
    <Path d={bottomLane} fill={gold} />
    <Path d="M12.5 28.5C14 22 26 9 33.5 7.5C32 14 20 27 12.5 28.5z" fill={white} />
  </>,
);

export const lolJng = badge(
  46,
  <Path
    d="M23 5C25.5 9 26 15 24.7 22C27 15.5 30 11.5 33.5 9.5C34 14 32 19 28 23.5C31 20.5 33.5 19.3 36 19C35 23.5 30.5 27.5 23 29.5C15.5 27.5 11 23.5 10 19C12.5 19.3 15 20.5 18 23.5C14 19 12 14 12.5 9.5C16 11.5 19 15.5 21.3 22C20 15 20.5 9 23 5z"
    fill={white}
  />,
);

export const lolSup = badge(
  47,
  <>
    <Path
      d="M23 12.5C19.5 10 18.5 8.5 18.5 7.2C18.5 4.5 22 4.3 23 6.5C24 4.3 27.5 4.5 27.5 7.2C27.5 8.5 26.5 10 23 12.5z"
      fill={white}
    />
    <Path
      d="M8 9C13 9 18 11 21 15.5L19.5 23L16.5 19.5L16 22.5C12 20.5 11 18 11.5 15.5L9.5 15.5C8.2 13.5 7.8 11.5 8 9zM38 9C33 9 28 11 25 15.5L26.5 23L29.5 19.5L30 22.5C34 20.5 35 18 34.5 15.5L36.5 15.5C37.8 13.5 38.2 11.5 38 9zM23 14.5L25 24L23 29L21 24z"
      fill={white}
    />
  </>,
);
