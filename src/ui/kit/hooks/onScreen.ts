import { createContext } from 'react';

/** False in a screen that another tab or a pushed screen covers: timers and animations stop there. */
export const OnScreenContext = createContext(true);
