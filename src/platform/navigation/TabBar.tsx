import { memo, useContext, useSyncExternalStore } from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SizesContext } from './barSizes';
import { getBadges, onBadges, switchToTab } from './commands';
import { tabs } from './screens';

/**
 * Rendered inside each tab's root screen, so that the layout doesn't jump when a screen is pushed.
 */
export const TabBar = memo(function TabBar({ selected }: { selected: string }) {
  const { tabBar, bottomBar } = useContext(SizesContext);
  const { width } = useWindowDimensions();
  const badges = useSyncExternalStore(onBadges, getBadges, getBadges);
  const { tabBarBackgroundColor, tabBarButtonColor, tabBarSelectedButtonColor } = tabs.style;
  return (
    <View
      accessibilityRole="tablist"
      style={[
        styles.tabBar,
        { height: tabBar, paddingBottom: bottomBar, backgroundColor: tabBarBackgroundColor },
      ]}
    >
      {tabs.list.map((tab, index) => {
        const isSelected = tab.screen === selected;
        const badge = badges[index];
        const color = isSelected ? tabBarSelectedButtonColor : tabBarButtonColor;
        return (
          <Pressable
            key={tab.screen}
            accessibilityRole="tab"
            accessibilityLabel={tab.label}
            accessibilityState={{ selected: isSelected }}
            aria-selected={isSelected}
            onPress={() => switchToTab(index)}
            style={styles.tab}
          >
            <Image
              source={isSelected ? (tab.selectedIcon ?? tab.icon) : tab.icon}
              resizeMode="contain"
              style={styles.tabIcon}
            />
            <Text numberOfLines={1} style={[styles.tabLabel, { color }]}>
              {tab.label}
            </Text>
            {badge === null || badge === undefined ? null : (
              <View style={[styles.badge, { left: width / tabs.list.length / 2 + 6 }]}>
                <Text style={styles.badgeText}>{badge}</Text>
              </View>
            )}
          </Pressable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  tabBar: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  tabIcon: { width: 24, height: 24 },
  tabLabel: { fontSize: 10, marginTop: 3 },
  badge: {
    position: 'absolute',
    top: 2,
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F34242',
  },
  badgeText: { color: '#ffffff', fontSize: 10, lineHeight: 14 },
});
