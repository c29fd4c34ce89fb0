import type { PlayerRecord } from '../players/types';

/** Players in the lineup's own order, each with the position that he fills. */
export type GridLineup = readonly PlayerRecord[];

export type GridProps = { lineup: GridLineup; showScore?: boolean };

export type FieldProps = GridProps & { lineupTemplateId?: number };
export type MapProps = GridProps & { showTournament?: boolean };
