import { dismissModal, isModalShown } from '@/platform/navigation';
import { showRouteAsModal } from '@/shell/modals/show';
import type { RouteParams } from '@/shell/navigation/routes';

const screen = 'Modal.MyLottoLineupDialog';

export function showMyLottoLineupDialog(props: RouteParams[typeof screen]): void {
  if (!isModalShown(screen)) showRouteAsModal(screen, props);
}

export const dismissMyLottoLineupDialog = () => dismissModal({ screen });
