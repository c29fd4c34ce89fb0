import * as Application from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { makeUuid } from './uuid';

const KEY = 'deviceId';

/** Android names every installation itself; on iOS the keychain remembers a name of ours. */
export function getDeviceId(): string {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const kept = SecureStore.getItem(KEY);
  if (kept) return kept;
  const made = makeUuid();
  SecureStore.setItem(KEY, made);
  return made;
}

/** Reading it needs an advertising SDK and the user's consent; without them there is none. */
export const getAdvertisingId = async (): Promise<string | undefined> => undefined;
