/*
 * Connects one tab's contests to the shared list and opens a contest when its card is pressed.
 * Rows, request status and refreshing all come from the owner; this component adds the user id,
 * the card renderer and the navigation. The callbacks are memoized because the list builds its
 * item renderer from `renderRow`.
 */
import { memo, useCallback } from 'react';
import { useSelector } from 'react-redux';
import type { ContestDto } from '@/foundation/records';
import { selectUserId } from '@/service/selectors';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { EnhancedContestItem } from '@/ui/kit/contest/card/EnhancedContestItem';
import type { ContestPress } from '@/ui/kit/contest/card/viewModel';
import { useOpenContest } from '../entryChecks';
import { ContestListView } from './ContestListView';
import type { ListScroll } from './dragEnd';

type Props = Pick<BaseScreenProps, 'jump'> & {
  tagId?: number;
  sportsId: number;
  /** False unless this is the active tab. */
  rows: readonly ContestDto[] | false;
  isCompleted: boolean;
  hasFailed: boolean;
  /**
   * Serves both pull-to-refresh and the retry button. Like the other props, it should keep its
   * identity between renders, or `memo` cannot skip this tab.
   */
  onRefresh: () => void;
  /** Called when a drag ends, with this tab's index. */
  onScroll: (event: ListScroll, tabIndex: number) => void;
  /**
   * Passed through the list as extra data and handed back as the second argument of `onScroll`, so
   * one handler can serve several tabs.
   */
  tabIndex: number;
};

const keyOf = ({ id }: ContestDto) => String(id);

/** The contests under one tab. */
export const ContestTabList = memo(function ContestTabList(props: Props) {
  const { tagId, jump, onRefresh } = props;
  const userId = useSelector(selectUserId);
  const enter = useOpenContest(jump);

  // Turns a card's press data into the screen's parameters. The contest itself goes along as the
  // first argument, and a contest without an id is passed on with id 0.
  const open = useCallback(
    ({ contest, title, joinedTimes, totalAvailableTimes }: ContestPress) => {
      const { id = 0, contestType, sportsId } = contest;
      const tbg = ContestUIUtils.getContestInfoBg(sportsId);
      const entries = { joinedTimes, totalAvailableTimes };
      enter(contest, { id, title, contestType, tbg, sportsId, ...entries, hideFooter: false });
    },
    [enter],
  );
  // Gets a new identity when the user, the tag or `open` changes, which makes the list render its
  // rows with the new values.
  const renderRow = useCallback(
    (contest: ContestDto) => (
      <EnhancedContestItem
        contest={contest}
        userId={userId}
        onPress={open}
        currentContestTagId={tagId}
      />
    ),
    [userId, open, tagId],
  );
  return (
    <ContestListView
      page={0}
      sportsId={props.sportsId}
      rowSource={props.rows}
      renderRow={renderRow}
      keyExtractor={keyOf}
      isCompleted={props.isCompleted}
      hasFailed={props.hasFailed}
      onRetry={onRefresh}
      onRefreshHandler={onRefresh}
      onScroll={props.onScroll}
      scrollExtraData={props.tabIndex}
    />
  );
});
