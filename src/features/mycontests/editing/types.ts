import type {
  GamesMap,
  LineupPick,
  LineupPositions,
  LineupTemplateDto,
  PlayerPool,
  TeamMap,
} from '@/foundation/records';
import type { BaseScreenProps, RouteParams } from '@/shell/navigation/routes';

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

/** A changed lineup on its way to the services. */
export type Submission = {
  lineupPositions: Record<string, LineupPick>;
  onSuccess: { callback: () => void };
  onFailure: { callback: () => void };
};

/** How each kind of entry is read and saved. */
export type EntrySource = {
  /** Absent until it has arrived. */
  entry?: EditedEntry;
  hasFailed: boolean;
  fetchDetail: () => void;
  fetchPlayers: (onSuccess: (pool: PlayerPool) => void) => void;
  /** For this contest only. */
  saveOne: (submission: Submission) => void;
  /** For every contest that the lineup has entered. */
  saveAll: (submission: Submission) => void;
  isSaving: boolean;
};

export type EditorProps = BaseScreenProps &
  EntrySource & {
    title?: string;
    /** The lineup was opened from one contest, and can be changed for that one alone. */
    isBulkEdit?: boolean;
    /** The contest has begun: only players whose games have not can be swapped. */
    isLateSwapEdit?: boolean;
  };
