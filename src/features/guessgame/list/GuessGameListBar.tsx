import { Image, StyleSheet } from 'react-native';
import { SportsGroupsMap } from '@/foundation/constants';
import type { Navigator } from '@/platform/navigation';
import { NavBar } from '@/shell/navigation/navBars';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabStyleMenu } from '@/ui/kit/tabs/TabStyleMenu';
import { colors, fonts } from '@/ui/kit/theme';

/** The sports groups, in the order of their pages. */
export const SPORTS_GROUPS: readonly number[] = Object.freeze([
  SportsGroupsMap.Basketball,
  SportsGroupsMap.Soccer,
  SportsGroupsMap.Esports,
]);

export const ODDS_TAB = 1;

type Props = {
  navigator: Navigator;
  tabIdx: number;
  sportsGroupIdx: number;
  onTabChange: (index: number) => void;
  onSportsGroupChange: (index: number) => void;
};

/** The payout tabs in the navigation bar, over the tabs of the sports groups. */
export function GuessGameListBar({ navigator, tabIdx, sportsGroupIdx, ...props }: Props) {
  const items = ['火热竞猜', '疯狂竞猜'].map((textLabel, key) => ({
    key,
    textLabel,
    buttonStyle: styles.item,
    activeStyle: styles.activeItem,
    activeTextStyle: styles.activeLabel,
  }));
  const groups = SPORTS_GROUPS.map((group, index) => {
    const context = ContestUIUtils.getSportsUiContextBySportsGroup(group);
    const tintColor = index === sportsGroupIdx ? colors.light.text : colors.light.quiet;
    return {
      label: context?.title ?? '',
      icon: <Image source={context?.guessGameListIcon} style={[styles.icon, { tintColor }]} />,
    };
  });
  const renderMenu = () => (
    <TabStyleMenu
      screenName="GuessGameList"
      items={items}
      activeKey={tabIdx}
      style={styles.menu}
      onPress={key => props.onTabChange(Number(key))}
    />
  );
  return (
    <>
      <NavBar
        navigator={navigator}
        backButtonColor={colors.light.text}
        style={styles.bar}
        renderMiddleButton={renderMenu}
      />
      <TabBar
        ground="light"
        height={40}
        tabs={groups}
        index={sportsGroupIdx}
        labelStyle={fonts.semibold}
        lineStyle={styles.line}
        onPress={props.onSportsGroupChange}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.light.card },
  menu: { height: 34, backgroundColor: 'transparent' },
  item: {
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: colors.light.card,
  },
  activeItem: { borderColor: colors.action, backgroundColor: colors.light.card },
  activeLabel: { color: colors.action },
  icon: { width: 16, height: 16, resizeMode: 'contain' },
  line: { width: 56, height: 1.5, backgroundColor: colors.accent },
});
