import { configureStore } from '@/service/store';
import { AppRoot } from './AppRoot';
import { registerScreens } from './baseScreen';
import { connectPorts } from './ports';
import { loadScreen } from './screenLoader';
import { startWhenLoaded } from './startApp';

connectPorts();
const { store, runSaga } = configureStore();
registerScreens();
runSaga();
startWhenLoaded(store);
// The first tab's code comes while the device is still reading what it has kept.
loadScreen('Lobby').catch(() => {}); // The screen itself tries again.

export const App = () => <AppRoot store={store} />;
