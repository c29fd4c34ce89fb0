import Module from 'node:module';

/** Node can't load native packages. Import this file first to run the app's sagas without them. */
function replace(name: string, exports: object) {
  const file = require.resolve(name);
  require.cache[file] = Object.assign(new Module(file), { exports, loaded: true });
}

const nothing = async () => null;

replace('react-native', require('react-native-web'));
replace('react-native-safe-area-context', {});
replace('expo', { requireOptionalNativeModule: () => null });
replace('expo-application', {});
replace('expo-clipboard', {});
replace('expo-secure-store', {
  getItem: () => 'bench',
  getItemAsync: nothing,
  setItemAsync: nothing,
  deleteItemAsync: nothing,
});
replace('@react-native-async-storage/async-storage', { getItem: nothing, setItem: nothing });
for (const picture of ['.png', '.jpg']) require.extensions[picture] = () => {};
