import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';

type Props = { tabs: string[]; activeTab: number; goToPage: (index: number) => void };

/** One dot for each page of a category. */
export const EmojiPageDotTabBar = ({ tabs, activeTab, goToPage }: Props) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map((key, index) => (
      <Touchable
        key={key}
        role="tab"
        aria-label={`第${index + 1}页`}
        aria-selected={index === activeTab}
        style={styles.tab}
        onPress={() => goToPage(index)}
      >
        <View style={[styles.dot, index === activeTab && styles.active]} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', height: 50 },
  tab: { justifyContent: 'center', paddingHorizontal: 10 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#d6d6d6' },
  active: { backgroundColor: '#8b8b8b' },
});
