/*
 * Builds square plates for contacts and social services, and figures of people with a sign beside
 * them. The exported functions take one optional width and work out the height from the view box,
 * so callers cannot distort them. `service` makes the plates that differ only in colour and mark,
 * while `Friend` supplies the person for the two icons that add a tick or a bar.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/kit/theme';
import { Drawing, round } from './draw';
import { words } from './words.generated';

/** Icons for finding and inviting friends, and for the state of a friendship. */

/** The phone's contacts. */
export const getContactIcon = (width = 80) => (
  <Drawing width={width} height={width} viewBox="0 0 80 80">
    <Path
      d="M10.4 0H69.56A10.4 10.4 0 0 1 79.96 10.4V69.58A10.4 10.4 0 0 1 69.56 79.98H10.4A10.4 10.4 0 0 1 0 69.58V65.5H10.62V57.06H0V46.19H10.62V37.75H0V26.88H10.62V18.44H0V10.4A10.4 10.4 0 0 1 10.4 0z"
      fill="#FF8F13"
    />
    <Ellipse cx={42.42} cy={30.96} rx={10.58} ry={12.96} fill={colors.white} />
    <Path
      d="M21.83 58.74C21.83 50.5 30 46 42.98 46S64.13 50.5 64.13 58.74A2 2 0 0 1 62.13 60.74H23.83A2 2 0 0 1 21.83 58.74z"
      fill={colors.white}
    />
  </Drawing>
);

/**
 * Works in two steps: the first call fixes the colour and mark when the module loads, and the
 * function it returns draws the plate at a given width. The mark must be a path laid out for the
 * 80 × 80 view box. It is painted in white over the plate, not cut out as in `getWechatIcon`.
 */
const service =
  (color: string, mark: string) =>
  (width = 80) => (
    <Drawing width={width} height={width} viewBox="0 0 80 80">
      <Rect width={80} height={80} rx={8} fill={color} />
      <Path d={mark} fill={colors.white} />
    </Drawing>
  );

/**
 * Holds a function, not an element: `getWeiboIcon(40)` draws the plate at half scale.
 */
export const getWeiboIcon = service(colors.brands.weibo, words.weibo);
export const getQQIcon = service(colors.brands.qq, words.qq);

/** The bubbles are holes through which the background shows. */
export const getWechatIcon = (width = 80) => (
  <Drawing width={width} height={width} viewBox="0 0 80 80">
    <Path
      d={`M8.47 0H71.53A8.47 8.47 0 0 1 80 8.47V71.53A8.47 8.47 0 0 1 71.53 80H8.47A8.47 8.47 0 0 1 0 71.53V8.47A8.47 8.47 0 0 1 8.47 0z${words.wechat}`}
      fill={colors.brands.wechat}
    />
  </Drawing>
);

/** A person, with room for a sign at the lower right. */
const Friend = ({ color }: { color: string }) => (
  <G stroke={color} strokeWidth={2.12}>
    <Ellipse cx={16.06} cy={11.13} rx={9.54} ry={9.96} />
    <Path d="M1.06 37.05A15 15.9 0 0 1 24.5 23.95" strokeLinecap="round" />
  </G>
);

/**
 * A width of 18 gives a height of 39 * 18 / 36 = 19.5. The shoulder line stops at x = 24.5, which
 * keeps it clear of the tick below.
 */
export const getIsFriendIcon = (width = 36) => (
  <Drawing width={width} height={(39 * width) / 36} viewBox="0 0 36 39">
    <Path d="M22.5 30.7L26.9 35.1L34.2 26.6" stroke={colors.hues.gold} strokeWidth={3} {...round} />
    <Friend color={colors.greys.hint} />
  </Drawing>
);

/**
 * The person is white here, so it needs a darker background, unlike the grey one in
 * `getIsFriendIcon`.
 */
export const getDeleteFriendIcon = (width = 35) => (
  <Drawing width={width} height={(39 * width) / 35} viewBox="0 0 35 39">
    <Rect x={18} y={32} width={17} height={4} rx={2} fill={colors.hues.gold} />
    <Friend color={colors.white} />
  </Drawing>
);

/**
 * Draws its own person, with a round head and a thicker line, instead of using `Friend`. The plus
 * sign belongs to the same path as the shoulders and so shares their white stroke.
 */
export const getCommunityFriendsIcon = (width = 37) => (
  <Drawing width={width} height={(39 * width) / 37} viewBox="0 0 37 39">
    <G stroke={colors.white} strokeWidth={2.38} strokeLinecap="round">
      <Circle cx={17} cy={11.38} r={10.19} />
      <Path d="M1.2 37.36A15.8 15.8 0 0 1 26 24.4M25.36 32.24H35.18M30.27 27.48V36.99" />
    </G>
  </Drawing>
);

/** The icon of a friend request. */
export const getFriendNotificationIcon = (width = 55) => (
  <Drawing width={width} height={(48 * width) / 55} viewBox="-1 -1 55 48">
    <Path
      d="M11.56 9.43V36.7H5.8A5.8 5.8 0 0 1 0 30.9V15.23A5.8 5.8 0 0 1 5.8 9.43zM15.41 9.43L31.7 .4A2 2 0 0 1 34.67 2.2V43.76A2 2 0 0 1 31.7 45.56L15.41 36.7z"
      stroke={colors.light.text}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Path
      d="M43.4 7.24L49.43 3.44M44.32 23.07H51.98M43.32 38.81L49.81 42.77"
      stroke={colors.accent}
      strokeWidth={3.9}
      strokeLinecap="round"
    />
  </Drawing>
);
