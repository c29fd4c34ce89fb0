import { dismissModal, isModalShown } from '@/platform/navigation';
import { dimmed, showRouteAsModal } from '@/shell/modals/show';

const ROUTE = 'Modal.AuthDialog';

/** One at a time: a second one would stay behind when the first is closed, and take every touch. */
export function showAuthDialog(): void {
  if (isModalShown(ROUTE)) return;
  showRouteAsModal(ROUTE, {}, { style: dimmed, animationType: 'slide-up', takesBackKey: true });
}

export const dismissAuthDialog = () => dismissModal({ screen: ROUTE });
