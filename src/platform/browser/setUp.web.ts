import { enableMouseDrag } from './mouseDrag';
import { framePhone } from './phoneFrame';

// The entry file imports this first: the layout constants read the window's size once, as they
// load.
framePhone();
enableMouseDrag();
