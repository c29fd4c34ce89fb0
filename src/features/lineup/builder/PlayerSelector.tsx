import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { type RootState, selectMyLineup, selectPlayerSelector } from '@/service/selectors';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { getCurrentTheme } from '@/ui/kit/getCurrentTheme';
import { useToast } from '@/ui/kit/hooks/useToast';
import { Searchbar } from '@/ui/kit/refinement/Searchbar';
import { colors } from '@/ui/kit/theme';
import { PlayerListDisplayMode, SelectIcon } from '../players/codes';
import { addPlayerListSortFields, type SortField } from '../players/sorting';
import { BudgetFooter } from './BudgetFooter';
import { getCandidates, getSlotBudget } from './candidates';
import { PlayerList } from './PlayerList';

const SortedPlayerList = addPlayerListSortFields(PlayerList);

const sortFields: SortField[] = [
  { key: 'salary', label: '工资', defaultSortOrder: 'DESC' },
  { key: 'fantasyPointsPerGame', label: '评分', defaultSortOrder: 'DESC' },
  { key: 'projectedFantasyPointsPerGame', label: '预估分', defaultSortOrder: 'DESC' },
];

type Props = ScreenProps<'Lobby.PlayerSelector'>;

/** Reads the slot, its candidates and its budget. They are read once, on mount. */
function readChoice(state: RootState, props: Props) {
  const selector = selectPlayerSelector(state);
  const lineup = selectMyLineup(state);
  const pool = selector.playersByPosition;
  const slot = lineup[props.lineupIndex ?? -1];
  // A link can open the screen although no lineup is being built.
  if (!slot || !pool?.players) return undefined;

  const sportsPosition = String(props.sportsPosition ?? slot.sportsPosition);
  const candidates = getCandidates(sportsPosition, props.sportsId, pool, lineup);
  return {
    pool,
    teamMap: selector.teamMap,
    gamesMap: selector.gamesMap,
    candidates,
    current: slot.playerUniqueId ? pool.players[slot.playerUniqueId] : undefined,
    budget: getSlotBudget(
      { ...slot, sportsPosition },
      lineup,
      Number(props.salaryCapLeft) || 0,
      pool,
      candidates,
    ),
  };
}

/** The screen that lists the candidates for one lineup slot. */
export function PlayerSelector(props: Props) {
  const { navigator, sportsId, lineupIndex, hideSalary } = props;
  const toast = useToast();
  const { getState } = useStore<RootState>();
  const [choice] = useState(() => readChoice(getState(), props));
  const [isSearching, setIsSearching] = useState(false);

  return (
    <View style={styles.page}>
      <NavBar
        navigator={navigator}
        title={`挑选${props.positionDescZhCn ?? ''}`}
        showBackButton={!isSearching}
        renderMiddleButton={isSearching ? () => <View /> : undefined}
        renderRightButton={() => (
          <View style={[styles.search, isSearching && styles.openSearch]}>
            <Searchbar
              collapsedStyle={getCurrentTheme().rightButtonStyle}
              onSearchBarExpand={() => setIsSearching(true)}
              onSearchBarCollapse={() => setIsSearching(false)}
            />
          </View>
        )}
      />
      {choice ? (
        <SortedPlayerList
          type={PlayerListDisplayMode.List}
          dataSource={choice.candidates}
          selectedPlayer={choice.current}
          selectIcon={choice.current ? SelectIcon.Exchange : SelectIcon.Add}
          hidePosition
          hideSalary={hideSalary}
          maxPrice={hideSalary ? undefined : choice.budget.suggestedMaximum}
          teamMap={choice.teamMap}
          gamesMap={choice.gamesMap}
          players={choice.pool.players}
          lineupIndex={lineupIndex}
          sportsId={sportsId}
          navigator={navigator}
          sortFields={hideSalary ? sortFields.slice(1) : sortFields}
          onPressInjury={toast}
        />
      ) : (
        <View style={styles.page} />
      )}
      {choice && !hideSalary ? <BudgetFooter {...choice.budget} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.card },
  search: { flex: 1 },
  // The open search field also covers the space reserved for the back arrow.
  openSearch: { marginLeft: -30 },
});
