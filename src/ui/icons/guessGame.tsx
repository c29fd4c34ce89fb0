/*
 * Draws the marks for right, wrong, chosen and open answers, and gathers them in one exported
 * object. The functions take positional arguments, so a later option such as `checkColor` can be
 * set only after the ones before it; `undefined` keeps a default. Discs and rings are painted
 * first and ticks or wording on top. Words are paths, so they need no font.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round, type Side } from './draw';
import { words } from './words.generated';

/** A stamp on the right answer. */
const getAnswerCorrect = (size: Side = 30) => (
  <Drawing width={size} height={size} viewBox="0 0 108 108">
    <G transform="rotate(-18 54 54) translate(1.653859 1.653859)">
      <Path d={words.correct} fill={colors.white} />
      <Path
        d="M17.4 91.4A52.5 52.5 0 0 1 80.6 8M87.6 13.6A52.5 52.5 0 0 1 24.4 97"
        stroke={colors.white}
        strokeWidth={2}
        {...round}
      />
    </G>
  </Drawing>
);

/** The cross is cut out of the disc and shows the background, or `circleFill`. */
const getAnswerIncorrect = (size: Side = 16, circleFill?: string) => (
  <Drawing width={size} height={size} viewBox="0 0 31 31">
    {circleFill ? <Circle cx={15} cy={15} r={14} fill={circleFill} /> : null}
    <Path
      d="M15.5 0A15.5 15.5 0 1 1 15.49 0zM15.5 13.8L9.05 7.35L7.35 9.05L13.8 15.5L7.35 21.95L9.05 23.65L15.5 17.2L21.95 23.65L23.65 21.95L17.2 15.5L23.65 9.05L21.95 7.35z"
      fill="#FF3838"
    />
  </Drawing>
);

/**
 * The ring covers radii 26.5 to 30.5 and so begins exactly where the disc ends. The tick runs out
 * to x = 72, past the ring's edge at 61, which is why this icon is wider than it is high.
 */
const getAnswerCheck = (width: Side = 72, height: Side = 63) => (
  <Drawing width={width} height={height} viewBox="0 0 72 63">
    <Circle cx={30.5} cy={32.5} r={26.5} fill="#2B29B0" />
    <Circle cx={30.5} cy={32.5} r={28.5} stroke="#7E7CFF" strokeWidth={4} />
    <Path d="M11 27L19 20.5L32.5 33.5L72 0L34 50.5z" fill={colors.accent} />
  </Drawing>
);

/**
 * Uses the same disc and ring radii as `getAnswerCheck`, but the tick stays inside. Without the
 * ring the view box is unchanged, so the disc keeps its size and a clear margin of 4 units.
 */
const getAnswerUncheck = (
  size: Side = 61,
  showRing = true,
  fill = colors.white,
  checkColor = '#C2C5CC',
) => (
  <Drawing width={size} height={size} viewBox="0 0 61 61">
    <Circle cx={30.5} cy={30.5} r={26.5} fill={fill} />
    {showRing ? <Circle cx={30.5} cy={30.5} r={28.5} stroke="#2825B8" strokeWidth={4} /> : null}
    <Path d="M14 30L20 24.5L28.5 32.5L47 17.5L29.5 44.5z" fill={checkColor} />
  </Drawing>
);

/** The placeholder for an answer without a picture. */
const getAnswerTextIcon = (size: Side = 81) => (
  <Drawing width={size} height={size} viewBox="0 0 81 81">
    <Circle cx={40.5} cy={40.5} r={37.5} fill="#FF9E59" stroke="#F78F1F" strokeWidth={5} />
    <Path d={words.text} fill={colors.white} />
  </Drawing>
);

/**
 * The tail is painted after the ring so that its colour lies on top where they meet. The view box
 * is slightly wider than high, so the width decides the scale in the square canvas.
 */
const getQIcon = (size: Side = 35) => (
  <Drawing width={size} height={size} viewBox="0 0 123.02 121.62">
    <Ellipse cx={61.5} cy={60} rx={22.5} ry={27} stroke="#4a47ff" strokeWidth={18} />
    <Path d="M66 74L84 96" stroke="#ff7b64" strokeWidth={15} {...round} />
    <Path
      d="M8 60H15M22.8 21.3L27.8 26.3M61.5 6.5V13.5M100.2 21.3L95.2 26.3M115 60H108M103 95L108.5 99.5M27.8 93.7L22.8 98.7"
      stroke="#4a47ff"
      strokeWidth={9}
      {...round}
    />
  </Drawing>
);

/** Marks of the answers of a guess game. */
export const GuessGameIcons = {
  getAnswerCorrect,
  getAnswerIncorrect,
  getAnswerCheck,
  getAnswerUncheck,
  getAnswerTextIcon,
  getQIcon,
};
