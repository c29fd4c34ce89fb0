/*
 * Exports a gallery group that draws the members of the icon sets found in `@/ui/icons`. A member
 * is either a finished element or a function returning one; `draw` turns both into an element,
 * taking arguments from a table by name. `Tile` then reads the size from the element's props and
 * shows the icon on a dark and a light ground. A new icon shows up by itself, but one that needs
 * arguments also needs an entry in the table.
 */
import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import * as sets from '@/ui/icons';
import { colors, text } from '@/ui/kit/theme';
import type { Group } from '../Sample';

type Icon = ReactElement<{ width: number; height: number }>;
type Member = Icon | ((...args: unknown[]) => Icon);

/**
 * One empty object, for functions that read fields from their first parameter: without an
 * argument, destructuring `undefined` would throw.
 */
const defaults = [{}];
const face = [{ width: 47, color: '#696865', fill: '#FFD874', border: '#FFD874' }];

/** Arguments for the icons that require some. */
const samples: Record<string, unknown[]> = {
  goldCoin: defaults,
  blueTicket: defaults,
  participant: defaults,
  coupon: defaults,
  menuDots: defaults,
  CheckMarkInCircleThin: defaults,
  emojiQuickBtn: defaults,
  pikcImageQuickBtn: defaults,
  expandQuickBtn: defaults,
  shrinkQuickBtn: defaults,
  chatMessageLeftTriangle: defaults,
  chatMessageRightTriangle: defaults,
  lottoPrizeLabelBkgGradient: defaults,
  CloseButton: [31, 31],
  celebProgressBg: [{ width: 100, height: 39 }],
  predictionTimeCounterBg: [{ width: 110, height: 17 }],
  tabBtnBg: [{ width: 110, height: 28 }],
  getSvgBar: [{ width: 100, height: 20, startColor: '#302AFF', stopColor: '#2AF902' }],
  getFantasyPointBkg: [{ height: 56 }],
  getSalaryBkg: [{ width: 80 }],
  line: [100],
  lobbyBkgGradient: [110],
  lobbyHeadToHeadBkgGradient: [110, 17],
  passwordKeyIcon: defaults,
  passwordLockIcon: [{ width: 90, height: 90 }],
  joinedContestTab: ['#2D6DCD', 60, 65],
  playerLockedIcon: [15, 13],
  playerExchangeIcon: [15, 13],
  communityClockLabel: [14, '#848c9e'],
  soccerField: [{ width: 364, height: 341 }],
  likeIcon: [12, 12],
  clickableLikeIcon: [18, 18, '#ffffff'],
  commentIcon: [12, 12],
  clickableCommentIcon: [18, 18],
  communityCommentLabel: [14, '#848c9e'],
  getBubbleIcon: [38],
  articleIcon: [41, 43],
  sharePostIcon: [22.5, 22],
  pinToTopBkg: [{ width: 29, height: 30 }],
  communityAllLoadedIcon: [14, 14, '#6a6e86'],
  hideKeyboardIcon: [30],
  addTagsIcon: [30],
  insertImageIcon: [30],
  getGiftBoxIcon: [12],
  hasPrizeIcon: [61],
  dottedMenuIconButton: [30, 22],
  Smile: face,
  Frown: face,
};

/**
 * The name is 168 wide, two grounds of 84, so a long one is cut and does not widen the tile.
 */
const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8 },
  row: { flexDirection: 'row' },
  ground: { width: 84, height: 130, alignItems: 'center', overflow: 'hidden' },
  real: { height: 64, justifyContent: 'center' },
  large: { width: 72, height: 60, alignItems: 'center', justifyContent: 'center' },
  name: { width: 168 },
});

/**
 * Functions without an entry in `samples` are called with no arguments. The table goes by member
 * name alone, so members of the same name in two sets share their arguments. The cast to an empty
 * tuple satisfies the compiler; the real arguments are still passed.
 */
const draw = (name: string, member: Member) =>
  isValidElement(member)
    ? (member as Icon)
    : (member as () => Icon)(...((samples[name] ?? []) as []));

/** An icon at its real size and enlarged, on both backgrounds. */
function Tile({ name, member }: { name: string; member: Member }) {
  // The member is called as a plain function, not mounted as a component, because the size is read
  // from the props of the element it returns. Any hooks it used would count as hooks of `Tile`.
  const icon = draw(name, member);
  // The outermost element must carry a numeric width and height. Otherwise `Number` gives NaN, the
  // comparisons below are false, and the view at real size stays empty.
  const [width, height] = [Number(icon.props.width), Number(icon.props.height)];
  // The smaller ratio wins, so both sides fit 72 by 56: a 12 by 12 icon grows by 56 / 12, about
  // 4.67, and one of 364 by 341 shrinks to about 0.16.
  const scale = Math.min(72 / width, 56 / height);
  return (
    <View>
      <View style={styles.row}>
        {(['dark', 'light'] as const).map(ground => (
          <View key={ground} style={[styles.ground, { backgroundColor: colors[ground].ground }]}>
            <View style={styles.real}>{width < 84 && height < 64 ? icon : null}</View>
            <View style={styles.large}>
              <View style={{ transform: [{ scale }] }}>{icon}</View>
            </View>
          </View>
        ))}
      </View>
      <Text style={[text.small, styles.name]} numberOfLines={1}>
        {name} {Math.round(width * 10) / 10} × {Math.round(height * 10) / 10}
      </Text>
    </View>
  );
}

/**
 * `SvgIconBox` is left out because what remains is walked as sets of icons.
 */
const { SvgIconBox: _, ...named } = sets;

/**
 * The cast through `unknown` switches off type checking, so an export that is not a set of
 * elements or functions fails on rendering, not on compiling.
 */
export const icons: Group = {
  name: 'icons',
  samples: Object.entries(named).map(([set, members]) => [
    set,
    <View key={set} style={styles.sheet}>
      {Object.entries(members as unknown as Record<string, Member>).map(([name, member]) => (
        <Tile key={name} name={name} member={member} />
      ))}
    </View>,
  ]),
};
