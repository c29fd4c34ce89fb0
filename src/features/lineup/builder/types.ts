import type { ContestDto, LineupTemplateDto, PlayerPool } from '@/foundation/records';

/** The contest data that the lineup editor needs. */
export type LineupSelectorContext = {
  contestInfo: Pick<
    ContestDto,
    'id' | 'salaryCap' | 'entryFee' | 'entryFeeTypesSet' | 'teamMap' | 'gamesMap'
  > & {
    sportsId: number;
    contestName?: string;
    /** A superstar contest has no salary cap. */
    isSuperstar?: boolean;
  };
  lineupTemplate?: LineupTemplateDto;
  /** Undefined while the pool is loading. */
  players?: PlayerPool;
};
