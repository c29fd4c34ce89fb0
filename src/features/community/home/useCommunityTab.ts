import { useSelector } from 'react-redux';
import type { Navigator } from '@/platform/navigation';
import { type RootState, selectRedDotFlags } from '@/service/selectors';
import { DEFAULT_MODAL_DELAY_MS } from '@/shell/navigation/navDelays';
import {
  handleInternalJump,
  handleScreenDidAppear,
  useNavigatorEvent,
} from '@/shell/navigation/navigatorEvents';
import type { Jump } from '@/shell/navigation/routes';
import { TabIndex } from '@/shell/navigation/tabs';
import { useNewBadge } from '@/shell/navigation/useNewBadge';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { useCommunityFlags } from '../useCommunityFlags';

const selectHasNews = (state: RootState) => selectRedDotFlags(state).community?.showOnTab === true;

/** Updates the tab's badge and handles in-app links, even before the tab is first shown. */
export function useCommunityTab(navigator: Navigator, jump: Jump): void {
  const { clearFlag } = useCommunityFlags();
  const hasNews = useSelector(selectHasNews);
  const later = useTimeout();

  useNewBadge(navigator, TabIndex.Community, hasNews);

  const cleanTabRedDot = () => clearFlag('showOnTab');
  const openFriendContests = () => {
    navigator.popToRoot();
    later(() => jump('Community.CustomContestsLobby'), DEFAULT_MODAL_DELAY_MS, false);
  };
  useNavigatorEvent(
    navigator,
    event =>
      handleScreenDidAppear(event, cleanTabRedDot) ||
      handleInternalJump(event, 'Community.CustomContestsLobby', openFriendContests),
  );
}
