import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { colors, fonts } from '@/ui/kit/theme';

type Props = { tabs: readonly { label: string; render: () => ReactNode }[] };

/** The profile's pages. They can't be swiped, since the statistics table scrolls sideways. */
export function ProfileTabs({ tabs }: Props) {
  const [index, setIndex] = useState(0);
  return (
    <>
      <TabBar
        ground="light"
        height={53}
        tabs={tabs}
        index={index}
        onPress={setIndex}
        labelStyle={styles.label}
        activeLabelStyle={fonts.regular}
        lineStyle={styles.line}
      />
      <TabPages
        pages={tabs.map(({ label, render }) => ({ key: label, render }))}
        index={index}
        onIndexChange={setIndex}
        canSwipe={false}
      />
    </>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 12, color: colors.light.text },
  line: { width: '100%' },
});
