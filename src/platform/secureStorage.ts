import * as SecureStore from 'expo-secure-store';

/** Credentials: the keystore on Android, the keychain on iOS. */
export const secureStorage = {
  /** Whether other browser tabs use the same storage. */
  isShared: false as boolean,
  getItem: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value),
  removeItem: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
