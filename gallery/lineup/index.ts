import type { Group } from '../Sample';
import { lineupFields, lineupMaps } from './lineupGrids';
import { playerRows, settledRows } from './playerRows';
import { sharePictures } from './sharePictures';

/** What the gallery shows of lineups. */
export const lineupGroups: Group[] = [
  playerRows,
  settledRows,
  lineupFields,
  lineupMaps,
  sharePictures,
];
