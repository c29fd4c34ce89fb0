import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RankingEntryDto } from '@/foundation/records';
import { getMyRanking, getRankingList } from '@/service/endpoints/leaderboards';
import { selectIsSignedIn, selectUserId } from '@/service/selectors';
import { toggleOverlayContainer } from '@/service/state/popupUI';
import type { Jump } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { LoadedList } from '../widgets/LoadedList';
import { CelebChallengerComparison } from './CelebChallengerComparison';
import { FOOTER_HEIGHT, RankingFooter } from './RankingFooter';
import { RankingRow } from './RankingRow';
import { POWER_SCORE } from './rankingCategories';
import { useFooterOnScroll } from './useFooterOnScroll';
import type { RankingSelection } from './useRankingSelection';

type Props = { selection: RankingSelection; jump: Jump };

const keyOf = (_entry: RankingEntryDto, index: number) => `${index}`;

/** The rows of the selected board, and the user's own rank under them. */
export function RankingTable({ selection: { subcategory, sport, time }, jump }: Props) {
  const dispatch = useDispatch();
  const signInFirst = useSignInGate();
  const isSignedIn = useSelector(selectIsSignedIn);
  const ownId = useSelector(selectUserId);
  const board = useRequest(
    getRankingList,
    {
      rankingCategoryUrlPart: subcategory.urlPart,
      sportCategoryUrlPart: sport.urlPart,
      timeCategoryUrlPart: time.urlPart,
      disableLoadingMask: true,
    },
    { reloadOnReturn: true },
  );
  const codes = { sportCategory: sport.code, timeCategory: time.code };
  const mine = useRequest(
    getMyRanking,
    isSignedIn ? { rankingCategory: subcategory.code, ...codes } : undefined,
    { reloadOnReturn: true },
  );
  const reload = () => {
    board.reload();
    mine.reload();
  };
  const refresh = () => {
    board.refresh();
    mine.refresh();
  };
  const footer = useFooterOnScroll(`${subcategory.code} ${sport.code} ${time.code}`);

  const openProfile = useStableCallback((userId: number) =>
    jump('Setting.UserProfile', { userId }),
  );
  const compare = useStableCallback((userId: number) => {
    const componentCreator = (close: () => void) => (
      <CelebChallengerComparison {...codes} opponentUserId={userId} onCloseHandler={close} />
    );
    dispatch(toggleOverlayContainer({ visible: true, componentCreator }));
  });
  const isChallengeBoard = board.data?.rankingCategory === POWER_SCORE.code;
  const renderEntry = useCallback(
    ({ item }: { item: RankingEntryDto }) => {
      const isRival = isChallengeBoard && isSignedIn && String(item.userId) !== String(ownId);
      return (
        <RankingRow
          entry={item}
          isChallengeBoard={isChallengeBoard}
          onAvatarPress={openProfile}
          onCompare={isRival ? compare : undefined}
        />
      );
    },
    [isChallengeBoard, isSignedIn, ownId, openProfile, compare],
  );

  return (
    <>
      <LoadedList
        request={{ ...board, reload, refresh }}
        rows={board.data?.entries}
        keyExtractor={keyOf}
        renderItem={renderEntry}
        maxToRenderPerBatch={2}
        contentContainerStyle={styles.rows}
        onScroll={footer.onScroll}
      />
      <RankingFooter
        myRanking={mine.data}
        isShown={footer.isShown}
        onLogin={() => signInFirst(board.reload)}
        onAvatarPress={openProfile}
      />
    </>
  );
}

const styles = StyleSheet.create({ rows: { paddingBottom: FOOTER_HEIGHT } });
