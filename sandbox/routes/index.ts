import type { Route } from '../core/router';
import { accountRoutes } from './account';
import { userRoutes } from './users';

/** Everything that the services answer. */
export const routes: Route[] = [...accountRoutes, ...userRoutes];
