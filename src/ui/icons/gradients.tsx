/*
 * Paints bars, plates and lines with linear gradients. In each, `Drawing` sets up the canvas and
 * `Gradient` defines the stops, then hands its child function a paint to use as fill or stroke.
 * Gradient points are percentages of the painted shape's box, so they stretch with it. Functions
 * that put the width and height into the view box need both as plain numbers or numeric text.
 */
import { Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, Gradient, type Side, type SvgIconProps } from './draw';

/** A bar that fades out, or runs from one colour to another. */
const getSvgBar = ({
  width,
  height,
  rightToLeft = false,
  stopColor = '#161923',
  startColor = stopColor,
  isHorizontal = true,
}: SvgIconProps) => {
  // These are the positions of the 0% and 100% stops. By default the bar is solid at the left and
  // clear at the right; `rightToLeft` swaps the ends. When vertical, it is solid at the top unless
  // swapped. The fade happens only if both colours are the same text, as when `startColor` is left
  // out; with two different colours both ends are opaque.
  const [first, last] = rightToLeft ? ['0%', '100%'] : ['100%', '0%'];
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Gradient
        from={isHorizontal ? [first, '100%'] : ['100%', first]}
        to={isHorizontal ? [last, '100%'] : ['100%', last]}
        stops={[
          ['0%', stopColor, startColor === stopColor ? 0 : 1],
          ['100%', startColor],
        ]}
      >
        {paint => <Rect width={width} height={height} fill={paint} />}
      </Gradient>
    </Drawing>
  );
};

/** The plate behind a player's points on the leaderboard. */
const getFantasyPointBkg = ({ height }: SvgIconProps) => (
  <Drawing width={(294 * Number(height)) / 158} height={height} viewBox="0 0 294 158">
    <Gradient
      from={['100%', '0%']}
      to={['59.772894%', '174.150271%']}
      stops={[
        ['0%', colors.hues.azure],
        ['57.9328968%', '#010305', 0.0227718293],
        ['100%', colors.black, 0],
      ]}
    >
      {paint => (
        <Path
          d="M7.7 .5H282A11.5 11.5 0 0 1 293.5 12V146A11.5 11.5 0 0 1 282 157.5H104.5C90.5 157.5 80 150 75.1 137.2L30.7 20.4C26.5 9 19 .5 7.7 .5z"
          fill="#181926"
          stroke={paint}
        />
      )}
    </Gradient>
  </Drawing>
);

/** The plate behind a player's salary on the leaderboard. */
const getSalaryBkg = ({ width }: SvgIconProps) => (
  <Drawing width={width} height={(38 * Number(width)) / 161} viewBox="0 0 161 38">
    <Gradient
      from={['95.0218564%', '19.5703125%']}
      to={['0%', '100%']}
      stops={[
        ['0%', '#27293B'],
        ['100%', '#161723'],
      ]}
    >
      {paint => (
        <Path d="M0 0H129C134.5 0 138.2 2.4 141 7L161 38H10A10 10 0 0 1 0 28z" fill={paint} />
      )}
    </Gradient>
  </Drawing>
);

/**
 * The view box takes the requested width, so one unit is one layout unit and the colours run
 * across the full length. There is no default width.
 */
const line = (width: Side) => (
  <Drawing width={width} height={1} viewBox={`0 0 ${width} 1`}>
    <Gradient
      from={['0%', '50%']}
      to={['100%', '0%']}
      stops={[
        ['0%', '#352AFF'],
        ['100%', '#02CEF9'],
      ]}
    >
      {paint => <Rect y={0.5} width={width} height={1} fill={paint} />}
    </Gradient>
  </Drawing>
);

/**
 * Keeps the proportions of 750 to 230: a width of 375 gives a height of 115. `Number` is there
 * because a `Side` may be text.
 */
const lobbyBkgGradient = (width: Side = 750) => (
  <Drawing width={width} height={(230 * Number(width)) / 750} viewBox="0 0 750 230">
    <Gradient
      from={['96.8993506%', '0%']}
      to={['76.1231737%', '100%']}
      stops={[
        ['0%', '#1E2334'],
        ['100%', '#12141B'],
      ]}
    >
      {paint => <Rect width={750} height={230} fill={paint} />}
    </Gradient>
  </Drawing>
);

/**
 * Takes its view box from the arguments, so the rectangle fills any proportions without margins.
 * Both gradient points have the same y, so the colours change only sideways, and the two edges end
 * in the same night colour.
 */
const lobbyHeadToHeadBkgGradient = (width: Side, height: Side) => (
  <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
    <Gradient
      from={['97.8676653%', '0%']}
      to={['1.82367041%', '0%']}
      stops={[
        ['0%', colors.grounds.night],
        ['22.3285131%', '#11131A'],
        ['47.9580089%', '#12141B'],
        ['82.1566191%', '#101118'],
        ['100%', colors.grounds.night],
      ]}
    >
      {paint => <Rect width={width} height={height} fill={paint} />}
    </Gradient>
  </Drawing>
);

/** The plate behind each digit of the lottery's prize pool. */
const lottoPrizeLabelBkgGradient = ({ width = 43, height = 59 }: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 86 118">
    <Gradient
      from={['50%', '0%']}
      to={['50%', '100%']}
      stops={[
        ['0%', colors.white],
        ['100%', '#D7D9E9'],
      ]}
    >
      {paint => (
        <Rect width={84} height={115.2} rx={9.6} fill={paint} stroke="#B5B7CB" strokeWidth={2} />
      )}
    </Gradient>
  </Drawing>
);

/**
 * The members are called in two ways. `line`, `lobbyBkgGradient` and `lobbyHeadToHeadBkgGradient`
 * take positional sizes, while the others take one record. Mounting a positional one as a
 * component would pass the props object as its width.
 */
export const Gradients = {
  getSvgBar,
  getFantasyPointBkg,
  getSalaryBkg,
  line,
  lobbyBkgGradient,
  lobbyHeadToHeadBkgGradient,
  lottoPrizeLabelBkgGradient,
};
