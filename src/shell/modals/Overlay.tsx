import { useSelector, useStore } from 'react-redux';
import { type RootState, selectOverlayContainer } from '@/service/selectors';
import { toggleOverlayContainer } from '@/service/state/popupUI';
import { handleAndroidBack, useNavigatorEvent } from '../navigation/navigatorEvents';
import type { ScreenProps } from '../navigation/routes';
import { useUnaskedEnd } from './useUnaskedEnd';
import { whileShown } from './whileShown';

/**
 * Draws whatever the store holds for it. A newer request takes the place of the older one here, so
 * the newest also says how the overlay is left.
 */
export function Overlay({ navigator }: ScreenProps<'Modal.Overlay'>) {
  const store = useStore<RootState>();
  const { componentCreator, content, requireAction, hackDismissAll } =
    useSelector(selectOverlayContainer);

  const close = whileShown('Modal.Overlay', () =>
    store.dispatch(toggleOverlayContainer({ visible: false, hackDismissAll })),
  );
  // No further notice would ever show.
  useUnaskedEnd('Modal.Overlay', () => {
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
