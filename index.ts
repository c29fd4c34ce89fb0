import { registerRootComponent } from 'expo';
import '@/platform/browser/setUp';
import '@/foundation/initialise';
import { App } from '@/shell/start/App';

registerRootComponent(App);
