import { StyleSheet } from 'react-native';
import { width } from '@/foundation/constants';
import { colors } from '@/ui/kit/theme';

// Lists use these heights in `getItemLayout` instead of measuring their rows.

/** Includes the bottom border, but not an expanded statistics grid. */
export const PLAYER_ROW_HEIGHT = 79;
/** Includes the top margin. */
export const GRID_PLAYER_ROW_HEIGHT = 165;

export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width,
    height: PLAYER_ROW_HEIGHT,
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderBottomColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  /** A spacer for rows without the position tab. */
  withoutPosition: { width: 8 },
});
