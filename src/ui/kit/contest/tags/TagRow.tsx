import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  /** Leaves room for the "full" ribbon over the end of the row. */
  hasMark?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One line of tags. Those that don't fit wrap to a second line, which is clipped. */
export const TagRow = ({ hasMark, style, children }: Props) => (
  <View style={[styles.row, hasMark && styles.besideMark, style]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // Leaves room for a large system font. The gap keeps the second line out of that room.
    height: 26,
    marginBottom: -6,
    rowGap: 10,
    overflow: 'hidden',
  },
  besideMark: { marginRight: 40 },
});
