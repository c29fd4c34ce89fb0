/*
 * Shows the current league in the middle of the nav bar and two icon buttons on its right. The bar
 * keeps no state: each press goes straight to a callback from the owner, and the league's title
 * and logo are looked up from `sportsId` on every render.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { navBarMiddleTextFontSize } from '@/foundation/constants';
import type { Navigator } from '@/platform/navigation/types';
import { NavBar } from '@/shell/navigation/navBars';
import { HomeIcons, SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { colors, fonts, radius, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { NavMiddleButton } from '../sportPicker/NavMiddleButton';

type Props = {
  navigator: Navigator;
  sportsId: number;
  /**
   * The three callbacks below reach the component together as the rest object `press`, so a prop
   * added to this type lands there too unless it is destructured by name.
   */
  onLeaguePress: () => void;
  onSchedulePress: () => void;
  onFilterPress: () => void;
};

/** The contest list's nav bar: league picker, schedule button and filter button. */
export const ContestListBar = ({ navigator, sportsId, ...press }: Props) => (
  <NavBar
    navigator={navigator}
    renderMiddleButton={() => (
      <NavMiddleButton>
        <LeaguePill sportsId={sportsId} onPress={press.onLeaguePress} />
      </NavMiddleButton>
    )}
    renderRightButton={() => (
      <View style={styles.right}>
        <Touchable aria-label="比赛日程" style={styles.button} onPress={press.onSchedulePress}>
          {SvgIcons.board(colors.white, 20)}
        </Touchable>
        <Touchable aria-label="筛选" style={styles.button} onPress={press.onFilterPress}>
          {SvgIcons.getFilterIcon()}
        </Touchable>
      </View>
    )}
  />
);

function LeaguePill({ sportsId, onPress }: { sportsId: number; onPress: () => void }) {
  // `sportsId` is used directly as the key of the lookup. If there is no entry, the empty object
  // leaves title and logo undefined, and the pill still renders and can be pressed to choose a
  // league.
  const { title, logo } = ContestUIUtils.getHomeSportsArray()[sportsId] ?? {};
  return (
    <Touchable style={styles.touch} onPress={onPress}>
      <View style={styles.pill}>
        <Image source={logo} resizeMode="contain" style={styles.logo} />
        <Text style={styles.title}>{title}</Text>
        {HomeIcons.inactiveTriangle(colors.accent)}
      </View>
    </Touchable>
  );
}

/**
 * The pill is drawn 30 high, but the touchable around it is TOUCH_TARGET high, so the height that
 * reacts to a press is set by `touch` and not by the visible shape.
 */
const styles = StyleSheet.create({
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: space.xs },
  button: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  touch: { height: TOUCH_TARGET, justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 30,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    backgroundColor: colors.dark.line,
  },
  logo: { width: 16, height: 16 },
  title: { ...fonts.medium, fontSize: navBarMiddleTextFontSize, color: colors.dark.text },
});
