/*
 * Gathers the lineup groups into one array, player rows first and the pictures to share last.
 */
import type { Group } from '../Sample';
import { lineupFields, lineupMaps } from './lineupGrids';
import { playerRows, settledRows } from './playerRows';
import { sharePictures } from './sharePictures';

export const lineupGroups: Group[] = [
  playerRows,
  settledRows,
  lineupFields,
  lineupMaps,
  sharePictures,
];
