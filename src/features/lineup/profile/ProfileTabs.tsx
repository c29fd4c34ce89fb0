import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, hidden } from '@/ui/kit/theme';

type Props = { tabs: readonly { label: string; render: () => ReactNode }[] };

/** Pages that change by their bar alone: a table that scrolls sideways needs the finger. */
export function ProfileTabs({ tabs }: Props) {
  const [active, setActive] = useState(0);
  // A page begins to load when it is first opened, and keeps its place from then on.
  const [opened, setOpened] = useState<ReadonlySet<number>>(new Set([0]));
  const open = (index: number) => {
    setActive(index);
    setOpened(new Set([...opened, index]));
  };
  return (
    <View style={styles.fill}>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ label }, index) => (
          <Touchable
            key={label}
            role="tab"
            aria-selected={index === active}
            style={[styles.tab, index === active && styles.activeTab]}
            onPress={() => open(index)}
          >
            <Text style={styles.label}>{label}</Text>
          </Touchable>
        ))}
      </View>
      <View style={[styles.fill, styles.pages]}>
        {tabs.map(({ label, render }, index) =>
          opened.has(index) ? (
            <View
              key={label}
              aria-hidden={index !== active}
              style={[StyleSheet.absoluteFill, index !== active && [styles.away, hidden]]}
            >
              {render()}
            </View>
          ) : null,
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    flexDirection: 'row',
    height: 53,
    borderBottomWidth: 1,
    borderBottomColor: colors.light.line,
  },
  tab: {
    width: width / 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: colors.action },
  label: { ...fonts.regular, fontSize: 12, lineHeight: 17, color: colors.light.text },
  pages: { overflow: 'hidden' },
  // Lists lose their place when they lose their size.
  away: { transform: [{ translateX: width }] },
});
