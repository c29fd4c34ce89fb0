import { BackHandler, Platform } from 'react-native';

/** Android's back key. The listener answers true when it has dealt with the press. */
export function onHardwareBack(listener: () => boolean): () => void {
  if (Platform.OS !== 'android') return () => {};
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
