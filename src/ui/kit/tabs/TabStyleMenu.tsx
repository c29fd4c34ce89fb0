import { memo, useEffect, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AnalyticsInstance } from '@/foundation/startup';
import { colors, touchSlop } from '../theme';
import { hs } from '../units';
import { menuStyles, type TabStyleMenuItem } from './tabMenu';

export type { TabStyleMenuItem } from './tabMenu';

type Key = TabStyleMenuItem['key'];

type Props = {
  items: readonly TabStyleMenuItem[] | Readonly<Record<string, TabStyleMenuItem>>;
  activeKey?: Key;
  onPress?: (key: Key) => void;
  screenName?: string;
  /** Tracks tab changes as screen views instead of events. */
  trackAsScreen?: boolean;
  /** Replaces the menu's own analytics tracking. */
  overrideGATrack?: (chosen: { key?: Key }) => void;
  style?: StyleProp<ViewStyle>;
};

/** A pill-shaped segmented menu, controlled by `activeKey`. */
export const TabStyleMenu = memo(function TabStyleMenu(props: Props) {
  const { activeKey, onPress, trackAsScreen } = props;
  const items: readonly TabStyleMenuItem[] = Array.isArray(props.items)
    ? props.items
    : Object.values(props.items);

  const track = (key?: Key) => {
    const { screenName = '', overrideGATrack } = props;
    if (overrideGATrack) return overrideGATrack({ key });
    const item = items.find(one => one.key === key);
    if (!item) return;
    const name = item.pageName ?? item.textLabel;
    if (trackAsScreen) AnalyticsInstance.trackScreenView(`${screenName}-${name}`);
    else AnalyticsInstance.trackEvent(screenName, name);
  };
  const onMount = useRef(() => {
    if (!trackAsScreen) track(activeKey);
  });
  useEffect(() => onMount.current(), []);

  return (
    <View role="tablist" style={[styles.menu, props.style]}>
      {items.map(item => {
        const isActive = item.key === activeKey;
        return (
          <Pressable
            key={item.key}
            role="tab"
            aria-selected={isActive}
            hitSlop={touchSlop(60, HEIGHT)}
            style={styles.place}
            onPress={() => {
              if (!isActive) track(item.key);
              onPress?.(item.key);
            }}
          >
            <Tab item={item} isActive={isActive} />
          </Pressable>
        );
      })}
    </View>
  );
});

function Tab({ item, isActive }: { item: TabStyleMenuItem; isActive: boolean }) {
  const button = isActive
    ? [menuStyles.activeButton, item.activeStyle, item.activeBtnStyle]
    : item.inactiveBtnStyle;
  const label = isActive ? [menuStyles.activeLabel, item.activeTextStyle] : item.inactiveTextStyle;
  return (
    <View style={[menuStyles.button, item.buttonStyle, button]}>
      {item.getIcon ? <View style={menuStyles.icon}>{item.getIcon(isActive)}</View> : null}
      <Text numberOfLines={1} style={[menuStyles.label, item.textStyle, label]}>
        {item.textLabel}
      </Text>
      {item.renderRedDot?.()}
    </View>
  );
}

const HEIGHT = hs(58);

const styles = StyleSheet.create({
  menu: {
    flexDirection: 'row',
    height: HEIGHT,
    paddingHorizontal: 4,
    borderRadius: hs(40),
    backgroundColor: colors.grounds.tabStrip,
  },
  place: { flexShrink: 1 },
});
