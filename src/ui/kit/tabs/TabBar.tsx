import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { colors, fonts, space, TOUCH_TARGET, touchSlop } from '../theme';
import { useActiveInView } from './useActiveInView';

export type Tab = {
  label: string;
  /** Rendered before the label. */
  icon?: ReactNode;
  /** A dot or a count at the label's upper right. It doesn't move the label. */
  mark?: ReactNode;
  /** In the tab's upper right corner, for a label that leaves no room beside it. */
  cornerMark?: ReactNode;
};

type Props = {
  tabs: readonly (Tab | string)[];
  index: number;
  onPress: (index: number) => void;
  ground?: 'dark' | 'light';
  height?: number;
  /** Sizes the tabs to their labels in a scrolling row, instead of dividing the bar equally. */
  isScrollable?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  activeLabelStyle?: StyleProp<TextStyle>;
  /** Width, height and colour of the line under the active tab. */
  lineStyle?: StyleProp<ViewStyle>;
};

/** Underlined tabs, usually over `TabPages`. The owner holds the index. */
export function TabBar(props: Props) {
  const { index, onPress, ground = 'dark', height = TOUCH_TARGET, isScrollable } = props;
  const palette = colors[ground];
  const { scroller, place } = useActiveInView(index);

  const tabs = props.tabs.map((tab, at) => {
    const { label, icon, mark, cornerMark }: Tab = typeof tab === 'string' ? { label: tab } : tab;
    const isActive = at === index;
    const active = [fonts.semibold, { color: palette.text }, props.activeLabelStyle];
    return (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its index; labels may repeat
        key={at}
        role="tab"
        aria-label={label}
        aria-selected={isActive}
        hitSlop={touchSlop(TOUCH_TARGET, height)}
        style={[styles.tab, isScrollable ? styles.ownWidth : styles.equalWidth]}
        onLayout={isScrollable ? event => place(at, event.nativeEvent.layout) : undefined}
        onPress={() => onPress(at)}
      >
        <View style={styles.title}>
          {icon ? <View style={styles.icon}>{icon}</View> : null}
          <Text
            numberOfLines={1}
            style={[styles.label, { color: palette.quiet }, props.labelStyle, isActive && active]}
          >
            {label}
          </Text>
          {mark ? <View style={styles.mark}>{mark}</View> : null}
        </View>
        {cornerMark ? <View style={styles.corner}>{cornerMark}</View> : null}
        {isActive ? <View style={[styles.line, props.lineStyle]} /> : null}
      </Touchable>
    );
  });

  const look = [{ height, backgroundColor: palette.card }, ground === 'light' && styles.edge];
  return (
    <View role="tablist" style={[styles.bar, look, props.style]}>
      {isScrollable ? (
        <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false}>
          {tabs}
        </ScrollView>
      ) : (
        tabs
      )}
    </View>
  );
}

const MARK_ROOM = 40;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  edge: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.light.line },
  tab: { alignItems: 'center', justifyContent: 'center' },
  equalWidth: { flex: 1 },
  ownWidth: { minWidth: TOUCH_TARGET },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    paddingHorizontal: space.m,
  },
  icon: { marginRight: space.xs },
  label: { ...fonts.regular, flexShrink: 1, fontSize: 14 },
  // The negative margin cancels the width, so that the label stays centred.
  mark: {
    width: MARK_ROOM,
    marginRight: -MARK_ROOM,
    alignSelf: 'flex-start',
    alignItems: 'flex-start',
  },
  corner: { position: 'absolute', top: 3, right: space.xs },
  line: { position: 'absolute', bottom: 0, width: 42, height: 2, backgroundColor: colors.action },
});
