import { isModalShown } from '@/platform/navigation';
import type { RouteName } from '../navigation/routes';

/**
 * Closing a modal screen takes away whichever is on top. So the second of two quick presses must
 * do nothing once the screen that was pressed is gone.
 */
export const whileShown = (route: RouteName, close: () => void) => () => {
  if (isModalShown(route)) close();
};
