import { useSelector, useStore } from 'react-redux';
import { type RootState, selectOverlayContainer } from '@/service/selectors';
import { toggleOverlayContainer } from '@/service/state/popupUI';
import { handleAndroidBack, useNavigatorEvent } from '../navigation/navigatorEvents';
import type { ScreenProps } from '../navigation/routes';
import { useOnDismissed } from './useOnDismissed';
import { whileShown } from './whileShown';

/**
 * Renders the store's overlay content. A newer request replaces the content of the open overlay, so
 * the newest request also decides whether it can be dismissed.
 */
export function Overlay({ navigator }: ScreenProps<'Modal.Overlay'>) {
  const store = useStore<RootState>();
  const { componentCreator, content, requireAction } = useSelector(selectOverlayContainer);

  const close = whileShown('Modal.Overlay', () =>
    store.dispatch(toggleOverlayContainer({ visible: false })),
  );
  // The alert saga shows nothing while the store says that an overlay is visible.
  useOnDismissed('Modal.Overlay', () => {
    if (selectOverlayContainer(store.getState()).visible) {
      store.dispatch(toggleOverlayContainer({ visible: false }));
    }
  });

  useNavigatorEvent(navigator, event =>
    handleAndroidBack(event, () => {
      if (!requireAction) close();
    }),
  );

  return typeof componentCreator === 'function' ? componentCreator(close) : content;
}
