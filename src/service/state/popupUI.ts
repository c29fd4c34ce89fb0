import { Map as ImmutableMap } from 'immutable';
import type { ReactNode } from 'react';
import { createAction } from '../createAction';
import { toggleModal } from './commonUI';
import { createSlice, type ImmutableRecord, on, toImmutable } from './slice';

/** A full-screen popup shows when `visible` is true; the other fields are its props. */
export type PopupRequest<Properties = object> = { visible: boolean } & Partial<Properties> & {
    [property: string]: unknown;
  };

export enum LoginRewardsView {
  Hidden = 0,
  Registration = 1,
  SignIn = 2,
  Invitee = 3,
  Win = 4,
}

export type LoginRewards = {
  viewMode: LoginRewardsView;
  winReward?: number;
  pointReward?: number;
  shareReward?: number;
  couponReward?: number;
  shareCouponReward?: number;
};

export type OverlayContainer = {
  visible: boolean;
  /** Renders the overlay's content. It receives the function that closes the overlay. */
  componentCreator?: (close: () => void) => ReactNode;
  content?: ReactNode;
  /** The user can't dismiss this overlay without choosing an action. */
  requireAction?: boolean;
};

export const toggleOverlayContainer = createAction<OverlayContainer>('toggleOverlayContainer');
export const showIntroTutorial = createAction<PopupRequest>('showIntroTutorial');
export const showPageSwiper =
  createAction<PopupRequest<{ asNewApp: boolean; pages: unknown; onEnd: () => void }>>(
    'showPageSwiper',
  );
export const showSplashAd =
  createAction<PopupRequest<{ ads: unknown; onEnd: () => void }>>('showSplashAd');
/** This payload has no `visible`: the view mode `Hidden` closes the dialog. */
export const showLoginRewards = createAction<LoginRewards>('showLoginRewards');
export const showPlayerProfile =
  createAction<PopupRequest<{ sportsId: number; playerUniqueId: string }>>('showPlayerProfile');
export const showContestPasswordWarning = createAction<string>('showContestPasswordWarning');
export const showShareLineup = createAction<PopupRequest>('showShareLineup');
export const showShareGuessGame = createAction<PopupRequest>('showShareGuessGame');
export const showShareWebAppLink = createAction<PopupRequest>('showShareWebAppLink');
export const toggleLightBox =
  createAction<PopupRequest<{ onCloseHandler: () => void }>>('toggleLightBox');
export const showPasswordPrompt =
  createAction<PopupRequest<{ contestId: number; onSuccess: (password: string) => void }>>(
    'showPasswordPrompt',
  );

const WARNING = 'contestPasswordWarning';

export const popupUI = createSlice<ImmutableRecord>(
  toImmutable({
    rewards: { viewMode: LoginRewardsView.Hidden, points: 0, sharePoints: 0, winPoint: 0 },
    overlayContainer: { visible: false, componentCreator: undefined, content: undefined },
  }),
  // The conversion is shallow, so that functions and React elements stay as they are.
  on(toggleOverlayContainer, (state, overlay) =>
    state.set('overlayContainer', ImmutableMap(overlay)),
  ),
  on(showLoginRewards, (state, rewards) => state.set('rewards', toImmutable(rewards))),
  on(showContestPasswordWarning, (state, text) => state.set(WARNING, text)),
  on('validateContestPassword.failure', (state, failure?: { message?: string }) =>
    state.set(WARNING, failure?.message),
  ),
  on('validateContestPassword.success', state => state.delete(WARNING)),
  on(toggleModal, state => state.delete(WARNING)),
);
