import type { SagaIterator } from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';
import type { PayloadAction } from '../createAction';
import { type AppPorts, ports } from '../ports';
import {
  LoginRewardsView,
  type PopupRequest,
  showIntroTutorial,
  showLoginRewards,
  showPageSwiper,
  showPasswordPrompt,
  showPlayerProfile,
  showShareGuessGame,
  showShareLineup,
  showShareWebAppLink,
  showSplashAd,
  toggleLightBox,
  toggleOverlayContainer,
} from '../state/popupUI';
import { guarded } from './guarded';

type ShareRequest = PopupRequest & { onClose: () => void };
type PortsTaking<Argument> = {
  [Name in keyof AppPorts]: AppPorts[Name] extends (given: Argument) => void ? Name : never;
}[keyof AppPorts];

type Popup = [
  action: { type: string },
  show: PortsTaking<PopupRequest>,
  dismiss?: PortsTaking<void>,
];

/** Each action shows its modal if the payload's `visible` is true, and dismisses it otherwise. */
const popups: Popup[] = [
  [showPlayerProfile, 'showPlayerProfileDialog', 'dismissPlayerProfileDialog'],
  [showIntroTutorial, 'showIntroTutorialModal', 'dismissIntroTutorial'],
  [showPageSwiper, 'showPageSwiperModal', 'dismissPageSwiper'],
  [toggleLightBox, 'showLightBox', 'dismissLightBox'],
  [showPasswordPrompt, 'showPasswordPromptModal', 'dismissPasswordPrompt'],
  [showSplashAd, 'showSplashAdModal'],
];

/** Like `popups`, but each dialog also gets an `onClose` prop that dismisses it. */
const shareDialogs: [{ type: string }, PortsTaking<ShareRequest>, PortsTaking<void>][] = [
  [showShareLineup, 'showShareLineupDialog', 'dismissShareLineupDialog'],
  [showShareGuessGame, 'showShareGuessGameDialog', 'dismissShareGuessGameDialog'],
  [showShareWebAppLink, 'showShareWebAppLinkDialog', 'dismissShareWebAppLinkDialog'],
];

const PROFILE_PAUSE_MS = 1_000;
let lastProfile = Number.NEGATIVE_INFINITY;

/** Debounces the player profile: a press within a second of the previous one opens nothing. */
function isRepeatedPress(action: { type: string }): boolean {
  if (action.type !== showPlayerProfile.type) return false;
  const previous = lastProfile;
  lastProfile = Date.now();
  return lastProfile - previous < PROFILE_PAUSE_MS;
}

const call = (name: keyof AppPorts, given?: unknown) =>
  (ports[name] as (given?: unknown) => void)(given);

type Action = PayloadAction<PopupRequest | undefined>;

export function* popupSaga(): SagaIterator<void> {
  yield takeEvery(
    showLoginRewards,
    guarded(({ payload }: ReturnType<typeof showLoginRewards>) =>
      payload?.viewMode === LoginRewardsView.Hidden
        ? ports.dismissLoginRewardDialog()
        : ports.showLoginRewardDialog(),
    ),
  );
  yield takeEvery(
    toggleOverlayContainer,
    guarded(({ payload }: ReturnType<typeof toggleOverlayContainer>) =>
      payload?.visible ? ports.showOverlay(payload) : ports.dismissOverlay(),
    ),
  );
  for (const [action, show, dismiss] of popups) {
    const toggle = ({ type, payload }: Action) => {
      if (!payload?.visible) return dismiss && call(dismiss);
      if (!isRepeatedPress({ type })) call(show, payload);
    };
    yield takeEvery(action.type, guarded(toggle));
  }
  for (const [action, show, dismiss] of shareDialogs) {
    const onClose = () => call(dismiss);
    const toggle = ({ payload }: Action) =>
      payload?.visible ? call(show, { ...payload, onClose }) : onClose();
    yield takeEvery(action.type, guarded(toggle));
  }
}
