import {
  createContext,
  isValidElement,
  memo,
  type ReactNode,
  useContext,
  useSyncExternalStore,
} from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { BackArrowGuard } from './BackArrowGuard';
import { getBadges, onBadges, switchToTab } from './commands';
import { tabs } from './screens';
import type { NavBarButton, NavigatorStyle } from './types';

/** `navBar` includes `statusBar`, and `tabBar` includes the system's `bottomBar`. */
export type BarSizes = { statusBar: number; navBar: number; tabBar: number; bottomBar: number };
export const SizesContext = createContext<BarSizes>({
  statusBar: 20,
  navBar: 64,
  tabBar: 50,
  bottomBar: 0,
});

function BarButton({ button, color, onPress }: BarButtonProps) {
  const { id, title, icon, disabled = false, testID, disableIconTint, label } = button;
  const tint = button.buttonColor ?? color;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label ?? title ?? id}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={() => onPress(id)}
      testID={testID}
      style={({ pressed }) => [styles.button, (pressed || disabled) && styles.faded]}
    >
      {icon === undefined || isValidElement(icon) ? (
        icon
      ) : (
        <Image
          source={icon}
          resizeMode="contain"
          tintColor={disableIconTint ? undefined : tint}
          style={styles.buttonIcon}
        />
      )}
      {title ? (
        <Text
          style={{
            color: tint,
            fontSize: button.buttonFontSize ?? 14,
            fontWeight: button.buttonFontWeight ?? 'normal',
          }}
        >
          {title}
        </Text>
      ) : null}
    </Pressable>
  );
}

type BarButtonProps = { button: NavBarButton; color: string; onPress: (id: string) => void };

type NavBarProps = {
  title?: string;
  style: NavigatorStyle;
  leftButtons?: NavBarButton[];
  rightButtons?: NavBarButton[];
  onBack?: () => void;
  onButton: (id: string) => void;
};

/** The navigation bar at the top of a screen. The title shrinks to leave room for the buttons. */
export function NavBar(props: NavBarProps) {
  const { title, style, leftButtons = [], rightButtons = [], onBack, onButton } = props;
  const { statusBar, navBar } = useContext(SizesContext);
  const color = style.navBarButtonColor ?? '#ffffff';
  const renderButton = (button: NavBarButton): ReactNode => (
    <BarButton key={button.id} button={button} color={color} onPress={onButton} />
  );
  return (
    <View
      style={[
        styles.navBar,
        { height: navBar, paddingTop: statusBar, backgroundColor: style.navBarBackgroundColor },
        style.navBarNoBorder ? null : styles.border,
      ]}
    >
      <View style={styles.side}>
        {onBack ? (
          <BackArrowGuard onBack={onBack}>
            {onPress => (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="返回"
                onPress={onPress}
                style={({ pressed }) => [styles.button, pressed && styles.faded]}
              >
                <View style={[styles.arrow, { borderColor: color }]} />
              </Pressable>
            )}
          </BackArrowGuard>
        ) : null}
        {leftButtons.map(renderButton)}
      </View>
      <Text
        numberOfLines={1}
        accessibilityRole="header"
        style={[
          styles.title,
          { color: style.navBarTextColor ?? '#ffffff', fontSize: style.navBarTextFontSize ?? 16 },
        ]}
      >
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>{rightButtons.map(renderButton)}</View>
    </View>
  );
}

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
  navBar: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#000000' },
  border: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: 'rgba(0,0,0,0.3)' },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  right: { justifyContent: 'flex-end' },
  title: { flexShrink: 1, maxWidth: '64%', textAlign: 'center', fontWeight: '600' },
  button: {
    minWidth: 44,
    height: 44,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonIcon: { width: 22, height: 22 },
  faded: { opacity: 0.5 },
  arrow: {
    width: 12,
    height: 12,
    marginLeft: 4,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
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
