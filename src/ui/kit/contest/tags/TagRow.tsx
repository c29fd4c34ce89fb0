import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  /** The mark of a full contest lies over the end of the row. */
  hasMark?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Tags beside each other. The first that doesn't fit wraps, with all after it, out of sight. */
export const TagRow = ({ hasMark, style, children }: Props) => (
  <View style={[styles.row, hasMark && styles.besideMark, style]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    height: 20,
    overflow: 'hidden',
  },
  besideMark: { marginRight: 40 },
});
