/*
 * Lists the user's entries that haven't started, grouped by lineup at first or by contest, with a
 * menu above to switch. `userContests` is turned into both sets of groups and into the entry
 * counts, and the rows get what they share through one `context` object. That object also carries
 * the set of unfolded groups, which the rows change themselves. An empty list replaces the menu as
 * well as the rows.
 */
import { memo, type ReactElement, useCallback, useMemo, useRef, useState } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';
import { isUserDefinedContest } from '@/foundation/contestRules';
import type { UserContestDto } from '@/foundation/records';
import { groupByContest, groupByLineup } from '@/foundation/shareTexts';
import type { Jump } from '@/shell/navigation/routes';
import { lineupIcon, menuIcon } from '@/ui/icons/contests';
import { NoEntries } from '@/ui/kit/contest/lists/NoEntries';
import { ListViewAddons } from '@/ui/kit/list/ListViewAddons';
import type { ListViewWithAddonsHandle } from '@/ui/kit/list/ListViewWithAddons';
import { TabStyleMenu } from '@/ui/kit/tabs/TabStyleMenu';
import { space } from '@/ui/kit/theme';
import { ContestGroupRow, keyOfContestGroup } from './ContestGroupRow';
import { keyOfLineupGroup, LineupGroupRow } from './LineupGroupRow';
import type { RowContext } from './rowContext';

type Props = {
  userContests?: readonly UserContestDto[];
  userId?: number;
  signedInUserAvatarUrl?: string | null;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** The refresh control's state. A change re-renders the page. */
  isRefreshing?: boolean;
  jump: Jump;
};

const BY_LINEUP = 0;

const iconColor = (isActive: unknown) => (isActive ? 'white' : undefined);
const groupings = [
  { key: BY_LINEUP, textLabel: '阵容显示', getIcon: (on: unknown) => lineupIcon(iconColor(on)) },
  { key: 1, textLabel: '竞赛显示', getIcon: (on: unknown) => menuIcon(iconColor(on)) },
];

/**
 * One shared array keeps the default's identity stable; a new `[]` on each render would defeat the
 * memos below.
 */
const NONE: readonly UserContestDto[] = [];
const List = ListViewAddons.default;

/**
 * Counts entries by contest, leaving out user-defined ones. Two entries in contest 1, one in
 * contest 2 and a pending match give 1 → 2 and 2 → 1.
 */
function countEntries(entries: readonly UserContestDto[]) {
  const counts = new Map<number | undefined, number>();
  for (const entry of entries) {
    if (isUserDefinedContest(entry)) continue;
    counts.set(entry.contestId, (counts.get(entry.contestId) ?? 0) + 1);
  }
  return counts;
}

/** The user's upcoming entries, grouped by lineup or by contest. */
export const UpcomingPage = memo(function UpcomingPage(props: Props) {
  const { userContests = NONE, userId, signedInUserAvatarUrl, refreshControl, jump } = props;
  const [page, setPage] = useState(BY_LINEUP);
  const list = useRef<ListViewWithAddonsHandle>(null);
  // Held in a ref because rows change the set in place and the page needn't render for it. It
  // lasts as long as the page, so groups stay open across a change of grouping. Both groupings
  // share it, so their keys must not coincide.
  const unfolded = useRef(new Set<string>()).current;

  // A new context gives new row renderers, so it is rebuilt only when one of its inputs changes.
  const context: RowContext = useMemo(
    () => ({
      userId,
      signedInUserAvatarUrl,
      jump,
      entryCounts: countEntries(userContests),
      unfolded,
    }),
    [userId, signedInUserAvatarUrl, jump, userContests, unfolded],
  );
  // Both groupings are kept ready whichever is shown. They depend on the array's identity, so new
  // entries must arrive in a new array.
  const lineupGroups = useMemo(() => groupByLineup(userContests), [userContests]);
  const contestGroups = useMemo(() => groupByContest(userContests), [userContests]);
  const renderLineup = useCallback(
    (group: (typeof lineupGroups)[number]) => <LineupGroupRow group={group} context={context} />,
    [context],
  );
  const renderContest = useCallback(
    (group: (typeof contestGroups)[number]) => <ContestGroupRow group={group} context={context} />,
    [context],
  );

  // The menu may pass the key as a string, while `page` is compared with a number. Choosing the
  // active grouping again just scrolls its list to the top.
  const choose = (key: string | number) => {
    setPage(Number(key));
    list.current?.scrollTo({ y: 0, animated: false });
  };
  const look = { ref: list, refreshControl, contentContainerStyle: styles.rows };
  // This return has to come after all the hooks, which must run in the same order on each render.
  if (!userContests.length) {
    // The later `contentContainerStyle` overrides the one in `look`, so the empty view can fill
    // the height. The refresh control is still passed on.
    return (
      <List
        {...look}
        dataSource={NONE}
        renderRow={() => null}
        contentContainerStyle={styles.fill}
        ListEmptyComponent={<NoEntries pageName="未开始" />}
      />
    );
  }
  // The different keys make React mount a new list on a switch, so one grouping's rows and scroll
  // position don't carry over to the other.
  return (
    <View style={styles.fill}>
      <View style={styles.groupings}>
        <TabStyleMenu screenName="MyContests" items={groupings} activeKey={page} onPress={choose} />
      </View>
      {page === BY_LINEUP ? (
        <List
          {...look}
          key="lineups"
          dataSource={lineupGroups}
          keyExtractor={keyOfLineupGroup}
          renderRow={renderLineup}
        />
      ) : (
        <List
          {...look}
          key="contests"
          dataSource={contestGroups}
          keyExtractor={keyOfContestGroup}
          renderRow={renderContest}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  groupings: { alignItems: 'flex-end', paddingHorizontal: space.s, paddingVertical: space.s },
  rows: { paddingBottom: space.l },
});
