import type { Route } from '../core/router';
import { accountRoutes } from './account';
import { contestRoutes } from './contests';
import { dayLeaderboardRoutes } from './dayLeaderboards';
import { forumRoutes } from './forum';
import { friendRoutes } from './friends';
import { gameRoutes } from './games';
import { leaderboardRoutes } from './leaderboards';
import { lineupRoutes } from './lineups';
import { lottoRoutes } from './lottos';
import { mallRoutes, walletRoutes } from './mall';
import { matchRoutes } from './matches';
import { mediaRoutes } from './media';
import { metadataRoutes } from './metadata';
import { newsRoutes } from './news';
import { predictionRoutes } from './predictions';
import { profileRoutes } from './profiles';
import { userContestRoutes } from './userContests';
import { userRoutes } from './users';
import { webPageRoutes } from './webPages';

/** Every route of the services. */
export const routes: Route[] = [
  ...accountRoutes,
  ...userRoutes,
  ...gameRoutes,
  ...contestRoutes,
  ...userContestRoutes,
  ...lineupRoutes,
  ...matchRoutes,
  ...predictionRoutes,
  ...lottoRoutes,
  ...mallRoutes,
  ...walletRoutes,
  ...metadataRoutes,
  ...profileRoutes,
  ...friendRoutes,
  ...forumRoutes,
  ...newsRoutes,
  ...leaderboardRoutes,
  ...dayLeaderboardRoutes,
  ...mediaRoutes,
  ...webPageRoutes,
];
