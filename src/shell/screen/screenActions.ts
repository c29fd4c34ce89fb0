import { removeFetchResult } from '@/service/httpAction';
import { shareViewShot } from '@/service/sagaActions';
import { startLoginSaga } from '@/service/state/auth';
import {
  forceJumpTo,
  syncNavigatorBar,
  syncRedDotFlags,
  toggleErrorInfo,
  toggleIsRefreshing,
  toggleLoadingMask,
  toggleModal,
  toggleNetworkActivityIndicatorVisible,
} from '@/service/state/commonUI';
import { toggleOverlayContainer } from '@/service/state/popupUI';

/** The actions that the base screen binds to the store and passes to every screen as props. */
export const screenActions = {
  removeFetchResult,
  shareViewShot,
  startLoginSaga,
  syncNavigatorBar,
  syncRedDotFlags,
  toggleLoadingMask,
  toggleIsRefreshing,
  toggleNetworkActivityIndicatorVisible,
  /** Opens the in-screen dialog of that id; the empty text closes whichever is open. */
  toggleModal,
  toggleOverlayContainer,
  toggleErrorInfo,
  forceJumpTo,
};

type Creators = typeof screenActions;

export type ScreenActions = {
  [Name in keyof Creators]: (...args: Parameters<Creators[Name]>) => void;
};
