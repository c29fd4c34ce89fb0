import { createContext } from 'react';

/** `navBar` includes `statusBar`, and `tabBar` includes the system's `bottomBar`. */
export type BarSizes = { statusBar: number; navBar: number; tabBar: number; bottomBar: number };
export const SizesContext = createContext<BarSizes>({
  statusBar: 20,
  navBar: 64,
  tabBar: 50,
  bottomBar: 0,
});
