import { registerRootComponent } from 'expo';
import '@/foundation/initialise';
import { App } from '@/shell/App';

registerRootComponent(App);
