import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Navigator } from '@/platform/navigation/types';
import { type RootState, selectRedDotFlags } from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';
import { useNewBadge } from '@/shell/navigation/useNewBadge';

export const TAB_INDEX = 1;

type Flag = 'isShowed' | 'completed' | 'guessGameCompleted';

/** Sets the tab's badge, and returns the red dots for newly completed contests and guess games. */
export function useContestNews(navigator: Navigator) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const news = useSelector(selectRedDotFlags).userContestLobby ?? {};
  const isNew = Boolean(news.isShowed);

  useNewBadge(navigator, TAB_INDEX, isNew);

  const markSeen = (flag: Flag) => {
    const flags = selectRedDotFlags(getState());
    if (!flags.userContestLobby?.[flag]) return;
    const { [flag]: _, ...unseen } = flags.userContestLobby;
    dispatch(syncRedDotFlags({ ...flags, userContestLobby: unseen }));
  };
  return {
    hasCompleted: Boolean(news.completed?.isShowed),
    hasGuessGame: Boolean(news.guessGameCompleted?.isShowed),
    markSeen,
  };
}
