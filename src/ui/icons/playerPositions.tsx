/*
 * Builds the position badges of all sports and gathers them in one record. The badge function
 * binds a colour and a word outline when the module loads and returns a function that takes only
 * the size on screen. The LOL badges come ready-made with glyphs instead of words, but are called
 * in the same way.
 */
import { Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, type Side } from './draw';
import { lolAdc, lolJng, lolMid, lolSup, lolTop } from './lolPositions';
import { Plate } from './positionPlate';
import { words } from './words.generated';

/**
 * Used for two things that are usually equal, the default size on screen and the view box.
 */
type Box = readonly [width: number, height: number];

/**
 * The view box defaults to the very same array as the size, and the comparison with === relies on
 * that identity. A size of [46, 36] alone gets the plate of 35.5454545, while the badge u, shown
 * at 47 by 35 but drawn in a separate box of [46, 36], gets 35. Passing an equal but separate
 * array as the box would therefore change the plate.
 */
const badge =
  (color: string, word: string, size: Box = [46, 35], box: Box = size) =>
  (width: Side = size[0], height: Side = size[1]) => (
    <Drawing width={width} height={height} viewBox={`0 0 ${box[0]} ${box[1]}`}>
      <Plate color={color} height={box[1] === 36 && box === size ? 35.5454545 : 35} />
      <Path d={word} fill={colors.white} />
    </Drawing>
  );

const dota2 = '#F16B4A';
const kog = colors.hues.bronze;

/** Badges of playing positions; one code can mean different positions in different sports. */
export const SvgPlayerPositions = {
  basketballCenter: badge('#F74D26', words.positionC),
  basketballPointGuard: badge('#94E12C', words.positionPG),
  basketballPowerForward: badge(colors.hues.indigo, words.positionPF),
  basketballSmallForward: badge('#31D6F9', words.positionSF),
  basketballShootingGuard: badge('#FFB037', words.positionSG),
  soccerForward: badge('#F73226', words.positionA),
  soccerMidfielder: badge('#76E12C', words.positionM),
  soccerDefender: badge('#3C89F8', words.positionD),
  soccerGoalKeeper: badge('#FFCF37', words.positionGK),
  lolTop,
  lolMid,
  lolAdc,
  lolJng,
  lolSup,
  dota2HardCarry: badge(dota2, words.dota2Carry, [46, 36]),
  dota2Midlaner: badge(dota2, words.dota2Mid, [46, 36]),
  dota2Offlaner: badge(dota2, words.dota2Off, [46, 36]),
  dota2Support: badge(dota2, words.dota2Support, [46, 36]),
  kogMid: badge(kog, words.kogMid, [47, 36]),
  kogSid: badge(kog, words.kogSide, [46, 36]),
  kogJng: badge(kog, words.kogJungle, [47, 36]),
  kogRan: badge(kog, words.kogRoam, [47, 36]),
  u: badge('#FD3F6A', words.positionU, [47, 35], [46, 36]),
};
