import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';

type Props = {
  count: number;
  index: number;
  onPress: (index: number) => void;
  color: string;
  activeColor: string;
  /** The width of each dot's touch target. Its height is the row's. */
  spacing: number;
  style?: StyleProp<ViewStyle>;
};

/** One dot for each page of a pager. Pressing a dot opens its page. */
export const PageDots = ({ count, index, onPress, color, activeColor, spacing, style }: Props) => (
  <View role="tablist" style={[styles.row, style]}>
    {Array.from({ length: count }, (_, page) => page).map(page => (
      <Touchable
        key={page}
        role="tab"
        aria-label={`第${page + 1}页`}
        aria-selected={page === index}
        style={[styles.target, { width: spacing }]}
        onPress={() => onPress(page)}
      >
        <View style={[styles.dot, { backgroundColor: page === index ? activeColor : color }]} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  target: { alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
