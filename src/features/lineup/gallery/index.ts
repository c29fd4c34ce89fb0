import type { Group } from '@/ui/kit/gallery/Sample';
import { playerRows, settledRows } from './playerRows';

/** What the gallery shows of lineups. */
export const lineupGroups: Group[] = [playerRows, settledRows];
