import { AppState, type AppStateStatus } from 'react-native';

export type AppStateName = 'active' | 'background' | 'inactive';

const nameOf = (state: AppStateStatus): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', state => listener(nameOf(state)));
  return () => subscription.remove();
}

/** Calls the listener when the app returns from the background, with the length of its absence. */
export function onAppReturn(listener: (msAway: number) => void): () => void {
  let leftAt: number | undefined;
  return onAppStateChange(state => {
    if (state === 'background') leftAt ??= Date.now();
    if (state !== 'active' || leftAt === undefined) return;
    const msAway = Date.now() - leftAt;
    leftAt = undefined;
    listener(msAway);
  });
}
