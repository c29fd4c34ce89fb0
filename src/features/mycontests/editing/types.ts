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

/** What the editor needs of an entry, for lobby contests and pending matches alike. */
export type EditedEntry = {
  sportsId: number;
  userLineupId?: number;
  gamesGroupingId?: number;
  lineupPositions: LineupPositions;
  lineupTemplate: LineupTemplateDto;
  /** The total salary of the saved lineup. */
  salary?: number;
  teamMap?: TeamMap;
  gamesMap?: GamesMap;
  /** A superstar contest has no salary cap. */
  isSuperstar?: boolean;
  /** The contest's details on the lineup's share picture. */
  shared: Pick<
    RouteParams['Modal.ShareLineupDialog'],
    'prize' | 'rewardTypeName' | 'startTime' | 'status' | 'lineupTemplateId'
  >;
};

/** The data and requests that each editor screen supplies. */
export type EntrySource = {
  /** Undefined until the detail has loaded. */
  entry?: EditedEntry;
  status?: FetchStatus;
  fetchDetail: () => void;
  refreshFirst: (onFresh: (entry: { lineupPositions?: LineupPositions }) => void) => void;
  players?: PlayerPool;
  fetchPlayers: () => void;
};

export type EditorProps = BaseScreenProps &
  Pick<SaveChoices, 'onSaveOne' | 'onSaveAll' | 'onReplaceAll'> & {
    title?: string;
    /** The lineup was opened from a contest, and can be saved for that contest alone. */
    isBulkEdit?: boolean;
    /** The contest has started, so only players whose games haven't can be swapped. */
    isLateSwapEdit?: boolean;
    isSaving: boolean;
  };
