import { CommonActions, StackActions } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import {
  type Leaving,
  leave,
  noteModalClosed,
  pack,
  rootState,
  type ScreenParams,
  send,
} from './commands';
import type { ModalRequest } from './types';

type Route = { key: string; name: string; params?: object };

const paramsOf = (route: Route) => route.params as ScreenParams;

export const isOpenModal = (route: Route) => route.name === 'Modal' && !paramsOf(route).isDismissed;

const findModal = (screen?: string) =>
  rootState()
    ?.routes.filter(route => isOpenModal(route) && (!screen || paramsOf(route).id === screen))
    .pop();

/** Opens a modal screen with its own stack, above any other modal. */
export function showModal(request: ModalRequest): void {
  const root = rootState();
  if (!root) return;
  Keyboard.dismiss();
  send(StackActions.push('Modal', pack(request)), root);
}

/**
 * iOS can't remove a modal screen from beneath another. A covered one is therefore only marked: it
 * renders nothing from then on, and is removed when it comes to the top.
 */
export function dismissModalByKey(key: string): void {
  const root = rootState();
  if (!root?.routes.some(route => route.key === key)) return;
  const isOnTop = root.routes[root.index].key === key;
  const action = isOnTop ? StackActions.pop() : CommonActions.setParams({ isDismissed: true });
  send({ ...action, source: key }, root);
  noteModalClosed();
}

/**
 * Closes the newest modal of that screen, even a covered one. Without a name it closes the top one.
 */
export function dismissModal({ screen, ...how }: Leaving & { screen?: string } = {}): void {
  const root = rootState();
  const modal = findModal(screen);
  if (root && modal) leave(root, modal.key, how, () => dismissModalByKey(modal.key));
}

export function dismissAllModals(): void {
  const root = rootState();
  if (root?.index) send(StackActions.popToTop(), root);
}

/** Reads the navigator's state, because the platform can also close a modal. */
export const isModalShown = (screen: string): boolean => findModal(screen) !== undefined;
