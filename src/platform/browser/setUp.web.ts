// @ts-expect-error Only react-native-web still has it.
import { InteractionManager } from 'react-native';
import { enableMouseDrag } from './mouseDrag';
import { framePhone } from './phoneFrame';
import { ensureStorage } from './storage';

// The entry file imports this first: modules read the window's size and the device's id as they
// load.
ensureStorage();
framePhone();
enableMouseDrag();

// FlatList renders further rows through InteractionManager, which waits for an idle callback. A
// browser can withhold that for seconds, and the list then ends at its first ten rows. With a
// deadline it uses a timeout instead.
const BATCH_DEADLINE_MS = 10;
InteractionManager.setDeadline(BATCH_DEADLINE_MS);
