import { AppState, type AppStateStatus } from 'react-native';

export type AppStateName = 'active' | 'background' | 'inactive';

const nameOf = (state: AppStateStatus): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', state => listener(nameOf(state)));
  return () => subscription.remove();
}

/** Calls the listener when the app returns from the background. */
export function onAppReturn(listener: () => void): () => void {
  let isAway = false;
  return onAppStateChange(state => {
    if (state === 'background') isAway = true;
    if (state !== 'active' || !isAway) return;
    isAway = false;
    listener();
  });
}
