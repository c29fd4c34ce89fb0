import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors } from '@/ui/kit/theme';

type Props = {
  /** The URL of each category's picture. */
  tabs: (string | undefined)[];
  activeTab: number;
  goToPage: (index: number) => void;
};

export const EmojiCategoryTabBar = ({ tabs, activeTab, goToPage }: Props) => (
  <View role="tablist" style={styles.bar}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {tabs.map((uri, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its index; pictures may repeat
          key={index}
          role="tab"
          aria-label={`第${index + 1}组表情`}
          aria-selected={index === activeTab}
          style={[styles.tab, index === activeTab && styles.active]}
          onPress={() => goToPage(index)}
        >
          <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
        </Touchable>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 50, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.light.line },
  tab: {
    width: 100,
    justifyContent: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
  },
  active: { backgroundColor: '#f6f6f6' },
  picture: { width: 100, height: 40 },
});
