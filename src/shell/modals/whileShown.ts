import { isModalShown } from '@/platform/navigation';
import type { RouteName } from '../navigation/routes';

/**
 * Guards a close handler, so that the second tap of a double tap does nothing once the modal has
 * closed.
 */
export const whileShown = (route: RouteName, close: () => void) => () => {
  if (isModalShown(route)) close();
};
