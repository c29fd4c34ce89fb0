import { isModalShown } from '@/platform/navigation';
import type { RouteName } from '../navigation/routes';

/** The second of two quick presses must do nothing once the screen that was pressed has closed. */
export const whileShown = (route: RouteName, close: () => void) => () => {
  if (isModalShown(route)) close();
};
