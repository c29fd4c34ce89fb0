import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { FlbPlayerDto } from '@/foundation/records';
import { getFantasyLeaderboard } from '@/service/endpoints/leaderboards';
import { showPlayerProfile } from '@/service/state/popupUI';
import { useRequest } from '@/shell/screen/useRequest';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { colors, radius, space } from '@/ui/kit/theme';
import { FilterBar, FilterButton } from '../widgets/FilterBar';
import { FilterPanel } from '../widgets/FilterPanel';
import { FilterText } from '../widgets/FilterText';
import { LeagueLabel } from '../widgets/LeagueLabel';
import { LoadedList } from '../widgets/LoadedList';
import { NoNews } from '../widgets/NoNews';
import { DateStepper } from './DateStepper';
import { FANTASY_RANK_SPORTS } from './fantasySports';
import { PlayerRow } from './PlayerRow';
import { useLeaderboardFilter } from './useLeaderboardFilter';

const keyOf = ({ playerUniqueId }: FlbPlayerDto, index: number) => `${index} ${playerUniqueId}`;

/** The real players of one league and game day, by their fantasy points. */
export function FantasyRanking() {
  const dispatch = useDispatch();
  const filter = useLeaderboardFilter();
  const { sport, position, tournaments, url } = filter;
  const tournamentName = filter.tournament?.seasonKey?.tournamentAliasZhCn ?? '';
  const board = useRequest(
    getFantasyLeaderboard,
    url ? { url, disableLoadingMask: true } : undefined,
    { reloadOnReturn: true },
  );
  const request = url ? board : filter.schedule;
  const sportsId = board.data?.seasonScheduleKey?.sportsType ?? sport.sportsId;
  const [panel, setPanel] = useState<'sport' | 'tournament' | 'position'>();
  const closePanel = () => setPanel(undefined);

  const openProfile = useStableCallback(({ playerUniqueId, opponentTeamUniqueId }: FlbPlayerDto) =>
    dispatch(
      showPlayerProfile({
        visible: true,
        sportsId,
        playerUniqueId,
        opponentTeamUniqueId,
        parentScreenName: 'FantasyRanking',
      }),
    ),
  );
  const renderPlayer = useCallback(
    ({ item }: { item: FlbPlayerDto }) => (
      <PlayerRow player={item} sportsId={sportsId} onAvatarPress={openProfile} />
    ),
    [sportsId, openProfile],
  );

  return (
    <View style={styles.page}>
      <FilterBar>
        <FilterButton label={`联赛：${sport.title}`} onPress={() => setPanel('sport')}>
          <LeagueLabel {...sport} />
        </FilterButton>
        {tournaments.length > 0 ? (
          <FilterButton
            canShrink
            label={`赛事：${tournamentName}`}
            onPress={() => setPanel('tournament')}
          >
            <FilterText style={styles.tournament}>{tournamentName}</FilterText>
          </FilterButton>
        ) : null}
        <FilterButton label={`位置：${position.nameZhCn}`} onPress={() => setPanel('position')}>
          <FilterText>{position.nameZhCn}</FilterText>
        </FilterButton>
      </FilterBar>
      <DateStepper
        label={board.data?.gameGroupKey?.displayNameZhCn ?? (url ? '--' : '暂无')}
        onPrevious={filter.toPreviousDay}
        onNext={filter.toNextDay}
      />
      {request ? (
        <LoadedList
          request={request}
          rows={board.data?.players}
          keyExtractor={keyOf}
          renderItem={renderPlayer}
          initialNumToRender={7}
          maxToRenderPerBatch={3}
        />
      ) : (
        <NoNews />
      )}
      {panel === 'sport' ? (
        <FilterPanel
          options={FANTASY_RANK_SPORTS}
          columnCount={4}
          renderOption={option => <LeagueLabel {...option} />}
          onChoose={filter.chooseSport}
          onClose={closePanel}
        />
      ) : null}
      {panel === 'tournament' ? (
        <FilterPanel
          options={tournaments}
          columnCount={3}
          renderOption={({ seasonKey }) => (
            <FilterText>{seasonKey?.tournamentAliasZhCn}</FilterText>
          )}
          onChoose={(_tournament, index) => filter.chooseTournament(index)}
          onClose={closePanel}
        />
      ) : null}
      {panel === 'position' ? (
        <FilterPanel
          options={sport.positions}
          columnCount={3}
          renderOption={({ nameZhCn }) => <FilterText>{nameZhCn}</FilterText>}
          onChoose={filter.choosePosition}
          onClose={closePanel}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  tournament: {
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.dark.line,
    fontSize: 12,
  },
});
