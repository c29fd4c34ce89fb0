import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import {
  BOTTOM_INSET,
  GENERAL_STATUS_BAR_HEIGHT,
  NAVBAR_HEIGHT,
  TABBAR_HEIGHT,
} from '@/foundation/constants';
import { AskHost } from '@/platform/ask';
import { NavigationRoot } from '@/platform/navigation';
import { useFonts } from '@/platform/useFonts';
import { fonts } from '@/ui/kit/registries/fonts';
import { colors } from '@/ui/kit/theme';
import type { AppStore } from './startApp';

const barSizes = {
  statusBar: GENERAL_STATUS_BAR_HEIGHT,
  navBar: NAVBAR_HEIGHT,
  tabBar: TABBAR_HEIGHT,
  bottomBar: BOTTOM_INSET,
};

/**
 * The root component. It shows only the background until the fonts have loaded and a screen starts.
 */
export function AppRoot({ store }: { store: AppStore }) {
  const hasFonts = useFonts(fonts);
  return (
    <Provider store={store}>
      <View style={styles.ground}>
        {hasFonts ? <NavigationRoot sizes={barSizes} /> : null}
        <AskHost />
      </View>
    </Provider>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: colors.dark.ground } });
