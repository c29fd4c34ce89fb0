import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ContestListView } from '@/features/lobby';
import type { GuessGameDto } from '@/foundation/records';
import { getAvailableGuessGames } from '@/service/endpoints/guessGames';
import { selectIsSending } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { showShareWebAppLink } from '@/service/state/popupUI';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { GuessGameCard } from '../cards/GuessGameCard';
import { keyOfGuessGame } from '../rules';
import { GuessGameListBar, ODDS_TAB, SPORTS_GROUPS } from './GuessGameListBar';
import { ModalRules } from './ModalRules';

const NO_ROWS: GuessGameDto[] = [];

/** The guess games that are open for entry, by kind of payout and by sports group. */
export function GuessGameList(props: ScreenProps<'Lobby.GuessGameList'>) {
  const { navigator, jump, initialTabIdx, initialSportsGroup = 0 } = props;
  const dispatch = useDispatch();
  const [tabIdx, setTabIdx] = useState(initialTabIdx === ODDS_TAB ? ODDS_TAB : 0);
  const [groupIdx, setGroupIdx] = useState(Math.max(SPORTS_GROUPS.indexOf(initialSportsGroup), 0));
  const sportsGroup = SPORTS_GROUPS[groupIdx];
  const { data, status, refresh } = useRequest(
    getAvailableGuessGames,
    { sportsGroups: [sportsGroup], withOdds: tabIdx === ODDS_TAB, refreshing: true },
    { reloadOnAppear: true },
  );

  const open = useStableCallback(({ prediction }: GuessGameDto) =>
    jump('Lobby.GuessGameInfo', { title: prediction?.title, predictionId: prediction?.id ?? 0 }),
  );
  const share = useStableCallback(() => {
    const guessGameList = { tabIdx, sportsGroup };
    dispatch(showShareWebAppLink({ visible: true, modalTitle: '分享竞猜', guessGameList }));
  });
  const showRules = useStableCallback(() => dispatch(toggleModal(ModalRules.Type)));
  const isEntering = useSelector(selectIsSending('createUserGuessGame'));
  const isLocked = isEntering || status === 'refreshing';
  const renderRow = useCallback(
    (guessGame: GuessGameDto) => (
      <GuessGameCard
        guessGame={guessGame}
        isLocked={isLocked}
        onPress={open}
        onSharePress={share}
        onShowOddsRulesPress={showRules}
      />
    ),
    [isLocked, open, share, showRules],
  );

  const pages = SPORTS_GROUPS.map(group => ({
    key: String(group),
    render: () => (
      <ContestListView
        // The key resets the scroll position on a tab change; a reload keeps it.
        key={tabIdx}
        disableAutoScrollToTop
        page={1}
        rowSource={group === sportsGroup && (data ?? NO_ROWS)}
        renderRow={renderRow}
        keyExtractor={keyOfGuessGame}
        isCompleted={status === 'success'}
        hasFailed={status === 'failure'}
        onRefreshHandler={refresh}
      />
    ),
  }));

  return (
    <View style={styles.page}>
      <GuessGameListBar
        navigator={navigator}
        tabIdx={tabIdx}
        sportsGroupIdx={groupIdx}
        onTabChange={setTabIdx}
        onSportsGroupChange={setGroupIdx}
      />
      <TabPages pages={pages} index={groupIdx} onIndexChange={setGroupIdx} />
      <ModalRules />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
