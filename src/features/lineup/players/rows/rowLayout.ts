import { StyleSheet } from 'react-native';
import { width } from '@/foundation/constants';
import { colors } from '@/ui/kit/theme';

// Lists place their rows by these heights without measuring them.

/** With the line below it. An open statistic grid adds its own height. */
export const PLAYER_ROW_HEIGHT = 79;
/** With the space above it. */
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
  /** In place of the tab with the position. */
  withoutPosition: { width: 8 },
});
