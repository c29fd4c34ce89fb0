import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useActiveInView } from '@/ui/kit/tabs/useActiveInView';
import { space } from '@/ui/kit/theme';
import { type IconTab, IconTabButton } from './IconTabButton';

type Props = {
  tabs: readonly IconTab[];
  index: number;
  onPress: (index: number) => void;
  /** Sets the bar's height and background. */
  style: StyleProp<ViewStyle>;
};

/** A scrolling row of sports that keeps the active one in view. */
export function IconTabBar({ tabs, index, onPress, style }: Props) {
  const { scroller, place } = useActiveInView(index);
  return (
    <View role="tablist" style={style}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(({ label, icon, tintColorIfActive }, at) => (
          <IconTabButton
            key={label}
            label={label}
            icon={icon}
            tintColorIfActive={tintColorIfActive}
            index={at}
            isActive={at === index}
            onPress={onPress}
            onLayout={event => place(at, event.nativeEvent.layout)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ tabs: { paddingHorizontal: space.xs } });
