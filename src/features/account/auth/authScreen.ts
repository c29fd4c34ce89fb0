import { dismissModal, isModalShown } from '@/platform/navigation';
import { dimmed, showRouteAsModal } from '@/shell/modals/show';

const ROUTE = 'Modal.AuthDialog';

/** Shows at most one dialog: a second would stay open after the first closes and block touches. */
export function showAuthDialog(): void {
  if (isModalShown(ROUTE)) return;
  showRouteAsModal(ROUTE, {}, { style: dimmed, animationType: 'slide-up', takesBackKey: true });
}

export const dismissAuthDialog = () => dismissModal({ screen: ROUTE });
