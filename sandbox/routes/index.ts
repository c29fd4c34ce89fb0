import type { Route } from '../core/router';
import { accountRoutes } from './account';
import { contestRoutes } from './contests';
import { gameRoutes } from './games';
import { userContestRoutes } from './userContests';
import { userRoutes } from './users';

/** Everything that the services answer. */
export const routes: Route[] = [
  ...accountRoutes,
  ...userRoutes,
  ...gameRoutes,
  ...contestRoutes,
  ...userContestRoutes,
];
