/*
 * Draws the card of one lineup, with its league, points, players and buttons in the header and its
 * contests in a tree below. `lineupKeyItem` stands for the whole group: the header is drawn from
 * it, and its id is what the edit screen receives. The open state comes from `useUnfolding`, under
 * the same key that the page's list uses for the row.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import { isUserDefinedContest } from '@/foundation/contestRules';
import type { LineupGroup } from '@/foundation/shareTexts';
import { TreeView } from '@/ui/kit/list/TreeView';
import { colors, fonts } from '@/ui/kit/theme';
import { ContestTab } from './ContestTab';
import { cardStyles } from './cardStyles';
import { EditButton } from './EditButton';
import { LineupPoints } from './LineupPoints';
import { LineupView, LineupViewMode } from './LineupView';
import { PendingTab } from './PendingTab';
import { CONTEST_TAB_HEIGHT, keyOfEntry, type RowContext } from './rowContext';
import { SportsMark } from './SportsMark';
import { UnfoldButton, useUnfolding } from './Unfolding';

/**
 * Only a positive id identifies a lineup. Other groups are keyed by their representative entry,
 * since a shared `lineup-0` would give several rows the same key and the same open state.
 */
export const keyOfLineupGroup = ({ lineupId, lineupKeyItem }: LineupGroup) =>
  lineupId > 0 ? `lineup-${lineupId}` : `entry-${keyOfEntry(lineupKeyItem)}`;

type Props = { group: LineupGroup; context: RowContext };

/** A lineup's card, which expands to the contests that it is entered in. */
export function LineupGroupRow({ group, context }: Props) {
  const { lineupKeyItem, contestArray } = group;
  const { tree, isOpen, wasOpen, toggle } = useUnfolding(keyOfLineupGroup(group), context);
  const edit = () => {
    const params = {
      userContestId: lineupKeyItem.id ?? 0,
      title: '阵容详情',
      inEditMode: true,
      isBulkEdit: false,
    };
    // A user-defined entry has its own edit route, which isn't sent `isLateSwapEdit`. Both routes
    // get `isBulkEdit: false` when opened from a lineup's card.
    if (isUserDefinedContest(lineupKeyItem)) {
      context.jump('MyContests.EditUserDefinedUserContest', params);
    } else context.jump('MyContests.EditUserContest', { ...params, isLateSwapEdit: false });
  };
  return (
    <View style={cardStyles.card}>
      <View style={styles.header}>
        <View style={styles.about}>
          <SportsMark sportsId={lineupKeyItem.sportsId} />
          <LineupPoints lineupPositions={lineupKeyItem.lineupPositions} />
          <Text numberOfLines={1} style={styles.count}>
            已加入{contestArray.length}场
          </Text>
        </View>
        <LineupView
          mode={LineupViewMode.Default}
          lineupPositions={lineupKeyItem.lineupPositions}
          style={styles.lineup}
        />
        <View style={cardStyles.buttons}>
          <EditButton onPress={edit} />
          <UnfoldButton isOpen={isOpen} onToggle={toggle} />
        </View>
      </View>
      <TreeView
        ref={tree}
        expand={isOpen}
        lineWidth={IsSmallPhone ? 25 : 50}
        style={cardStyles.unfolded}
      >
        {wasOpen
          ? contestArray.map(entry => {
              // The tab is chosen for each entry, so one group can mix contests with matches that
              // still wait for an opponent.
              const Tab = isUserDefinedContest(entry) ? PendingTab : ContestTab;
              return (
                <Tab key={keyOfEntry(entry)} entry={entry} context={context} style={styles.tab} />
              );
            })
          : null}
      </TreeView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 104 },
  about: { width: 78, paddingLeft: 10 },
  count: { ...fonts.regular, fontSize: 10, lineHeight: 14, color: colors.dark.quiet },
  lineup: { flex: 1 },
  tab: { height: CONTEST_TAB_HEIGHT },
});
