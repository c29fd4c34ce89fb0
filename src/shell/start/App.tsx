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
// The lobby's code loads in parallel with the persisted state.
loadScreen('Lobby').catch(() => {}); // The screen retries when it mounts.

export const App = () => <AppRoot store={store} />;
