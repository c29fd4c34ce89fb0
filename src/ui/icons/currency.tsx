/*
 * Draws coins, tickets, coupons and a crown, and the icons are used in different ways. `goldCoin`,
 * `blueTicket` and `coupon` take one record, `Crown` takes positional arguments, and
 * `RefundedCoinIcon` is an element that is already built, so it is rendered without a call.
 * `Coupon` holds the shapes that `coupon` and `nodataCoupon` share.
 */
import { Circle, G, Path } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, type Side, type SvgIconProps } from './draw';

/**
 * The discs rely on paint order: tint, then background, then a smaller tint disc, which leaves a
 * tinted rim about 2.5 units wide. The background colour must be opaque, or the first disc shows
 * through and hides both the gap and the mark.
 */
export const goldCoin = ({
  width = 13,
  height = 13,
  tintColor = colors.hues.coin,
  backgroundColor = colors.black,
}: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 32 32">
    <Circle cx={16} cy={16} r={16} fill={tintColor} />
    <Circle cx={16} cy={16} r={13.5384615} fill={backgroundColor} />
    <Circle cx={16.1787546} cy={16.1787546} r={11.9120879} fill={tintColor} />
    <Path
      d="M20.75 12.2A6.05 6.05 0 1 0 22.2 17.3H16.9"
      stroke={backgroundColor}
      strokeWidth={3.1}
    />
  </Drawing>
);

/**
 * The ticket is drawn flat around the origin, turned by 45 degrees and only then moved to the
 * centre of the view box. Its two bars are holes made by the canvas's even-odd rule, so they show
 * whatever lies behind.
 */
export const blueTicket = ({
  width = 12,
  height = 12.5,
  tintColor = colors.ticket,
}: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 24 25">
    <G transform="translate(12 12.5) rotate(-45)">
      <Path
        d="M-9.7 -6.3H9.7A1 1 0 0 1 10.7 -5.3V-2.3A2.3 2.3 0 0 0 10.7 2.3V5.3A1 1 0 0 1 9.7 6.3H-9.7A1 1 0 0 1 -10.7 5.3V2.3A2.3 2.3 0 0 0 -10.7 -2.3V-5.3A1 1 0 0 1 -9.7 -6.3zM-4.4 -3H-2.2V3H-4.4zM2.2 -3H4.4V3H2.2z"
        fill={tintColor}
      />
    </G>
  </Drawing>
);

/**
 * Fits a 25 × 29 view box. The margin of 2 holds the outer half of the 2.4 stroke, and the lower
 * edge zigzags between 27 and 24.5 in steps of 3.5.
 */
const couponOutline =
  'M2 27V5.5A3.5 3.5 0 0 1 5.5 2H19.5A3.5 3.5 0 0 1 23 5.5V27L19.5 24.5L16 27L12.5 24.5L9 27L5.5 24.5z';

type CouponProps = { line: string; body: string };

/**
 * Has no canvas of its own, so it must sit inside a `Drawing`. The dots are strokes only .01 long
 * that become visible through their round caps, 3.2 across. Scaling a surrounding group also
 * thickens the lines: at 4.4 the outline becomes 10.56 units.
 */
const Coupon = ({ line, body }: CouponProps) => (
  <>
    <Path d={couponOutline} fill={body} stroke={line} strokeWidth={2.4} strokeLinejoin="round" />
    <Path
      d="M7.2 13.5h.01M12.5 13.5h.01M17.8 13.5h.01"
      stroke={line}
      strokeWidth={3.2}
      strokeLinecap="round"
    />
  </>
);

/** Coupons that pay the entry of a contest. */
export const coupon = ({
  width = 12.5,
  height = 14.5,
  tintColor = '#FCBA35',
  backgroundColor = colors.white,
}: SvgIconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 25 29">
    <Coupon line={tintColor} body={backgroundColor} />
  </Drawing>
);

/** The picture of the empty coupon list, for white pages. */
export const nodataCoupon = () => (
  <Drawing width={187} height={187} viewBox="0 0 374 374">
    <Path
      d="M344.2 103.4A178 178 0 0 1 77.4 327.3M29.8 270.6A178 178 0 0 1 296.6 46.7"
      stroke="#E6EAF2"
      strokeWidth={12}
      strokeLinecap="round"
    />
    <G transform="translate(222 124) rotate(14) scale(4.4)">
      <Coupon line="#CDD5E4" body={colors.white} />
    </G>
    <G transform="translate(82 96) rotate(-8) scale(6.6)">
      <Coupon line="#CDD5E4" body={colors.white} />
    </G>
  </Drawing>
);

/** Shown for an order whose coins were refunded. */
export const RefundedCoinIcon = (
  <Drawing width={55} height={60} viewBox="0 0 109 118">
    <Path
      d="M46.5 4.5a16 16 0 0 1 16 0L99.5 25.8a16 16 0 0 1 8 13.9V78.3a16 16 0 0 1 -8 13.9L62.5 113.5a16 16 0 0 1 -16 0L9.5 92.2a16 16 0 0 1 -8 -13.9V39.7a16 16 0 0 1 8 -13.9z"
      fill={colors.prize}
      stroke={colors.black}
      strokeWidth={3}
    />
  </Drawing>
);

/**
 * The thin stroke in the fill's colour softens the corners and narrows the gap above the base from
 * 1.6 to 1.
 */
export const Crown = (width: Side = 23, height: Side = 19, fill = colors.hues.gold) => (
  <Drawing width={width} height={height} viewBox="0 0 23 19">
    <Path
      d="M2.9 7.3L7.6 10.4L11.5 3.6L15.4 10.4L20.1 7.3L18.9 15H4.1zM4.6 16.6H18.4A.9 .9 0 0 1 18.4 18.6H4.6A.9 .9 0 0 1 4.6 16.6z"
      fill={fill}
      stroke={fill}
      strokeWidth={0.6}
      strokeLinejoin="round"
    />
    <Circle cx={1.9} cy={6} r={1.7} fill={fill} />
    <Circle cx={11.5} cy={2.1} r={1.9} fill={fill} />
    <Circle cx={21.1} cy={6} r={1.7} fill={fill} />
  </Drawing>
);
