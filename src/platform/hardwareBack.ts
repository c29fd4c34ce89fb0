import { BackHandler, Platform } from 'react-native';

/** Subscribes to Android's back key. The listener returns true if it handled the press. */
export function onHardwareBack(listener: () => boolean): () => void {
  if (Platform.OS !== 'android') return () => {};
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
