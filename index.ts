import { registerRootComponent } from 'expo';
import '@/foundation/initialise';
import { App } from '@/shell/start/App';

registerRootComponent(App);
