import type { Picture } from '../picture.ts';
import { badges } from './badges.ts';
import { barIcons } from './barIcons.ts';
import { communityPictures } from './community.ts';
import { guessPictures } from './guessGame.ts';
import { introPictures } from './intro.ts';
import { leaguePictures } from './leagues.ts';
import { lineIcons } from './lineIcons.ts';
import { lineupPictures } from './lineups.ts';
import { lobbyPictures } from './lobby.ts';
import { lottoPictures } from './lotto.ts';
import { sharePictures } from './share.ts';
import { teams } from './teams.ts';
import { tutorialPictures } from './tutorial.ts';

export const pictures: Picture[] = [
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
  ...introPictures,
  ...tutorialPictures,
  ...teams,
];
