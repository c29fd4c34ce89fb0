import { useContext, useSyncExternalStore } from 'react';
import { OnScreenContext } from './onScreen';
import { onMinute } from './ticker';

const never = () => () => {};

/**
 * Returns what `read` makes of the current time, such as "明天 09:00". Checks it every minute, but
 * renders only when the value has changed, so `read` must return a primitive.
 */
export function useClock<Value extends string | boolean>(read: () => Value): Value {
  return useSyncExternalStore(useContext(OnScreenContext) ? onMinute : never, read, read);
}
