/*
 * Switches on dragging with the mouse, then registers the gallery as the root component.
 */
import { registerRootComponent } from 'expo';
import { enableMouseDrag } from '@/platform/browser/mouseDrag';
import { Gallery } from './Gallery';

enableMouseDrag();
registerRootComponent(Gallery);
