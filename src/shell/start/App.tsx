import { configureStore } from '@/service/store';
import { registerScreens } from '../screen/baseScreen';
import { loadScreen } from '../screen/screenLoader';
import { AppRoot } from './AppRoot';
import { connectPorts } from './ports';
import { startWhenLoaded } from './startApp';

connectPorts();
const { store, runSaga } = configureStore();
registerScreens();
runSaga();
startWhenLoaded(store);
// The first tab's code comes while the device is still reading what it has kept.
loadScreen('Lobby').catch(() => {}); // The screen itself tries again.

export const App = () => <AppRoot store={store} />;
