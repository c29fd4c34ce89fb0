import { mark } from '../brand.ts';
import { blue, night } from '../palette.ts';
import { picture } from '../picture.ts';
import { at, glow, rect } from '../svg.ts';

const SIDE = 1024;
const middle = SIDE / 2;

/** The launcher icons. Android masks the second one as its adaptive icon. */
export const launcherIcons = [
  picture(
    'launcher/icon.png',
    [SIDE, SIDE],
    () =>
      rect(0, 0, SIDE, SIDE, { fill: night.ground }) +
      glow(middle, middle, 620, blue, 0.5) +
      at(middle, middle, 6.4, mark()),
  ),
  picture('launcher/foreground.png', [SIDE, SIDE], () => at(middle, middle, 4.6, mark())),
];
