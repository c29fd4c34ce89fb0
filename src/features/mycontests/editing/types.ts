import type {
  GamesMap,
  LineupPositions,
  LineupTemplateDto,
  PlayerPool,
  TeamMap,
} from '@/foundation/records';
import type { FetchStatus } from '@/service/state/fetchResult';
import type { BaseScreenProps, RouteParams } from '@/shell/navigation/routes';
import type { SaveChoices } from './SaveDialog';

/** The entry whose lineup is shown, whatever kind of contest it is in. */
export type EditedEntry = {
  sportsId: number;
  userLineupId?: number;
  gamesGroupingId?: number;
  lineupPositions: LineupPositions;
  lineupTemplate: LineupTemplateDto;
  /** What the saved lineup costs. */
  salary?: number;
  teamMap?: TeamMap;
  gamesMap?: GamesMap;
  /** Players cost nothing. */
  isSuperstar?: boolean;
  /** What friends are told of the contest when the lineup is shared. */
  shared: Pick<
    RouteParams['Modal.ShareLineupDialog'],
    'prize' | 'rewardTypeName' | 'startTime' | 'status' | 'lineupTemplateId'
  >;
};

/** How each kind of entry is read. */
export type EntrySource = {
  /** Absent until it has arrived. */
  entry?: EditedEntry;
  status?: FetchStatus;
  fetchDetail: () => void;
  players?: PlayerPool;
  fetchPlayers: () => void;
};

export type EditorProps = BaseScreenProps &
  Pick<SaveChoices, 'onSaveOne' | 'onSaveAll' | 'onReplaceAll'> & {
    title?: string;
    /** The lineup was opened from one contest, and can be changed for that one alone. */
    isBulkEdit?: boolean;
    /** The contest has begun: only players whose games have not can be swapped. */
    isLateSwapEdit?: boolean;
    isSaving: boolean;
  };
