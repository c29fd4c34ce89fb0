import * as Application from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { makeUuid } from './uuid';

const KEY = 'deviceId';

/** Android provides an installation id. On iOS a generated one is kept in the keychain. */
export function getDeviceId(): string {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const kept = SecureStore.getItem(KEY);
  if (kept) return kept;
  const made = makeUuid();
  SecureStore.setItem(KEY, made);
  return made;
}

/** Always undefined: the id needs an advertising SDK and the user's tracking consent. */
export const getAdvertisingId = async (): Promise<string | undefined> => undefined;
