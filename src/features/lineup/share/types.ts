import type { RouteParams } from '@/shell/navigation/routes';
import type { PlayerRecord } from '../players/types';

export type SharedLineup = Omit<RouteParams['Modal.ShareLineupDialog'], 'lineup' | 'onClose'> & {
  lineup: (PlayerRecord & { fantasyPointsPerGame?: number })[];
};
