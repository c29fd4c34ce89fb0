/*
 * Gathers the lists of pictures from the neighbouring modules into a single array, so that a
 * consumer needs just one import. A new module has to be both imported and spread here before its
 * pictures are included.
 */
import type { Picture } from '../picture.ts';
import { badges } from './badges.ts';
import { barIcons } from './barIcons.ts';
import { communityPictures } from './community.ts';
import { emptyStates } from './emptyStates.ts';
import { guessPictures } from './guessGame.ts';
import { helpPictures } from './help.ts';
import { introPictures } from './intro.ts';
import { invitePictures } from './invite.ts';
import { launcherIcons } from './launcher.ts';
import { leaguePictures } from './leagues.ts';
import { lineIcons } from './lineIcons.ts';
import { lineupPictures } from './lineups.ts';
import { lobbyPictures } from './lobby.ts';
import { lottoPictures } from './lotto.ts';
import { mallPictures } from './mall.ts';
import { payoutPictures } from './payouts.ts';
import { sharePictures } from './share.ts';
import { teams } from './teams.ts';
import { tutorialPictures } from './tutorial.ts';

/**
 * Spreading keeps the array flat and preserves the order inside each list. Nothing here compares
 * output paths, so two entries with the same path would both remain in the array.
 */
export const pictures: Picture[] = [
  ...launcherIcons,
  ...lineIcons,
  ...barIcons,
  ...badges,
  ...leaguePictures,
  ...lobbyPictures,
  ...lottoPictures,
  ...guessPictures,
  ...communityPictures,
  ...lineupPictures,
  ...sharePictures,
  ...emptyStates,
  ...helpPictures,
  ...invitePictures,
  ...mallPictures,
  ...payoutPictures,
  ...introPictures,
  ...tutorialPictures,
  ...teams,
];
