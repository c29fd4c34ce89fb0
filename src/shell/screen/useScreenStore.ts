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
 * The store as one screen sees it. Once the screen has gone, its late responses and timers open no
 * dialog over another screen. All other actions, toasts among them, still go through.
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
