import { route } from '../core/router';
import { metadataOf } from '../views/metadata';

export const metadataRoutes = [
  route('GET', '/fantasy/api/v1/clients/metadata', 'either', ({ world, user }) =>
    metadataOf(world, user),
  ),
];
