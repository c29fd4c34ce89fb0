import type { ContestDto, LineupTemplateDto, PlayerPool } from '@/foundation/records';

/** What the lineup selector must know of the contest that is to be entered. */
export type LineupSelectorContext = {
  contestInfo: Pick<
    ContestDto,
    'salaryCap' | 'sportsId' | 'entryFee' | 'entryFeeTypesSet' | 'teamMap' | 'gamesMap'
  > & {
    contestName?: string;
    /** Players cost nothing. */
    isSuperstar?: boolean;
  };
  lineupTemplate?: LineupTemplateDto;
  /** Absent until it has arrived. */
  players?: PlayerPool;
};
