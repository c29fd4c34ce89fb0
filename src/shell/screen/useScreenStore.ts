import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { Store, UnknownAction } from 'redux';
import type { Navigator } from '@/platform/navigation';
import type { RootState } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { toggleModal } from '@/service/state/commonUI';
import * as popups from '@/service/state/popupUI';

const popupTypes: string[] = [
  popups.showIntroTutorial,
  popups.showPageSwiper,
  popups.showPasswordPrompt,
  popups.showPlayerProfile,
  popups.showShareGuessGame,
  popups.showShareLineup,
  popups.showShareWebAppLink,
  popups.toggleLightBox,
  popups.toggleOverlayContainer,
].map(action => action.type);

function opensDialog({ type, payload }: UnknownAction): boolean {
  if (type === startLoginSaga.type) return true;
  if (type === toggleModal.type) return Boolean(payload);
  return popupTypes.includes(type) && Boolean((payload as { visible?: boolean })?.visible);
}

/**
 * Wraps the store for one screen. After the screen has unmounted, actions that open a dialog are
 * dropped, so that a late response or timer can't open one over another screen. Toasts still show.
 */
export function useScreenStore(navigator: Navigator): Store<RootState> {
  const store = useStore<RootState>();
  return useMemo(
    () => ({
      ...store,
      dispatch: action =>
        navigator.isGone() && opensDialog(action) ? action : store.dispatch(action),
    }),
    [store, navigator],
  );
}
