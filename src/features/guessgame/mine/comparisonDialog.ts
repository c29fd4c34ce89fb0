import { dismissModal, isModalShown } from '@/platform/navigation';
import { showRouteAsModal } from '@/shell/modals/show';
import type { RouteParams } from '@/shell/navigation/routes';

const ROUTE = 'Modal.GuessGameAnswerComparison';

export function showGuessGameAnswerComparisonDialog(params: RouteParams[typeof ROUTE]): void {
  if (isModalShown(ROUTE)) return;
  showRouteAsModal(ROUTE, params, { style: { statusBarHidden: true }, animationType: 'slide-up' });
}

export const dismissGuessGameAnswerComparisonDialog = () => dismissModal({ screen: ROUTE });
