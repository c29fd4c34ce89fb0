import { configureStore } from '@/service/store';
import { AppRoot } from './AppRoot';
import { registerScreens } from './baseScreen';
import { connectPorts } from './ports';
import { startWhenLoaded } from './startApp';

connectPorts();
const { store, runSaga } = configureStore();
registerScreens();
runSaga();
startWhenLoaded(store);

export const App = () => <AppRoot store={store} />;
