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
import type { AppStore } from './startApp';

const barSizes = {
  statusBar: GENERAL_STATUS_BAR_HEIGHT,
  navBar: NAVBAR_HEIGHT,
  tabBar: TABBAR_HEIGHT,
  bottomBar: BOTTOM_INSET,
};

/**
 * The root component. It has no background of its own: phones hide their splash screen as soon as
 * any view is drawn, which must not happen before the first screen. The window has the background.
 */
export function AppRoot({ store }: { store: AppStore }) {
  const hasFonts = useFonts(fonts);
  return (
    <Provider store={store}>
      <View style={styles.fill}>
        {hasFonts ? <NavigationRoot sizes={barSizes} /> : null}
        <AskHost />
      </View>
    </Provider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
