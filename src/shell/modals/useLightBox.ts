import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { toggleLightBox } from '@/service/state/popupUI';

/** Without a size the light box takes the loaded picture's own proportions. */
export type LightBoxPicture = { url: string; imgWidth?: number; imgHeight?: number };

/** Returns `showPicture({ url })`, which opens a picture in full screen until it is tapped. */
export function useLightBox(): (picture: LightBoxPicture) => void {
  const dispatch = useDispatch();
  return useCallback(
    picture => {
      const onCloseHandler = () => dispatch(toggleLightBox({ visible: false }));
      dispatch(toggleLightBox({ ...picture, visible: true, onCloseHandler }));
    },
    [dispatch],
  );
}
