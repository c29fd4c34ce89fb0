import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Navigator } from '@/platform/navigation/types';
import { type RootState, selectRedDotFlags } from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';
import { TabIndex } from '@/shell/navigation/tabs';
import { useNewBadge } from '@/shell/navigation/useNewBadge';

type Flag = 'isShowed' | 'completed' | 'guessGameCompleted';

/** Sets the tab's badge, and returns the red dots for newly completed contests and guess games. */
export function useContestNews(navigator: Navigator) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const news = useSelector(selectRedDotFlags).userContestLobby ?? {};
  const isNew = Boolean(news.isShowed);

  useNewBadge(navigator, TabIndex.MyContests, isNew);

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
