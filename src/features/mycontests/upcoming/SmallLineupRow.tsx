/*
 * Lays out an entry's points, its players as small cells and an edit button in one rounded bar. It
 * neither holds state nor navigates: what editing means is up to the caller, through `onEdit`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserContestDto } from '@/foundation/records';
import { colors, radius } from '@/ui/kit/theme';
import { EditButton } from './EditButton';
import { LineupPoints } from './LineupPoints';
import { LineupView, LineupViewMode } from './LineupView';
import { SMALL_LINEUP_HEIGHT } from './rowContext';

type Props = { entry: UserContestDto; onEdit: () => void; style?: StyleProp<ViewStyle> };

/** One entry's lineup as a compact row with an edit button. */
export const SmallLineupRow = ({ entry: { lineupPositions }, onEdit, style }: Props) => (
  <View style={[styles.place, style]}>
    <View style={styles.strip}>
      <View style={styles.about}>
        <LineupPoints lineupPositions={lineupPositions} />
      </View>
      <LineupView
        mode={LineupViewMode.Small}
        lineupPositions={lineupPositions}
        style={styles.lineup}
      />
      <EditButton color="white" onPress={onEdit} />
    </View>
  </View>
);

/**
 * The bottom padding of 6 is part of the fixed height, so the bar itself is 6 lower than
 * `SMALL_LINEUP_HEIGHT`. The players get the width left between the points and the button, and
 * `overflow` clips the content to the rounded ends.
 */
const styles = StyleSheet.create({
  place: { height: SMALL_LINEUP_HEIGHT, paddingHorizontal: 8, paddingBottom: 6 },
  strip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    borderRadius: radius.round,
    backgroundColor: colors.dark.line,
    overflow: 'hidden',
  },
  about: { width: 58 },
  lineup: { flex: 1 },
});
