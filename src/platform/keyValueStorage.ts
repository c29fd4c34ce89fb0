import AsyncStorage from '@react-native-async-storage/async-storage';

// A browser shares its storage with the whole origin, so the app's keys have a prefix.
const PREFIX = 'zembrix:';

export const keyValueStorage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(PREFIX + key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(PREFIX + key, value),
  removeItems: (keys: readonly string[]): Promise<void> =>
    AsyncStorage.multiRemove(keys.map(key => PREFIX + key)),
  async getAllKeys(): Promise<string[]> {
    const keys = await AsyncStorage.getAllKeys();
    return keys.filter(key => key.startsWith(PREFIX)).map(key => key.slice(PREFIX.length));
  },
};
