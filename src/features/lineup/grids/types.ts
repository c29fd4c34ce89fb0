import type { PlayerRecord } from '../players/types';

/** Players in lineup order, each with the position of their slot. */
export type GridLineup = readonly PlayerRecord[];

export type GridProps = { lineup: GridLineup; showScore?: boolean };

export type FieldProps = GridProps & { lineupTemplateId?: number };
export type MapProps = GridProps & { showTournament?: boolean };
