import { relationStatus } from '@/foundation/codes/community';
import type {
  ExternalFriendsDto,
  FriendRelationDto,
  FriendRequestDto,
  FriendsDto,
} from '@/foundation/records';
import { integer, list, text } from '../core/input';
import { pageOf } from '../core/paging';
import { found } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { summaryOf, type User } from '../world/accounts';
import type { World } from '../world/world';

const relationView = (world: World, user: User, other: User): FriendRelationDto => ({
  relationUser: summaryOf(other),
  relationStatus: { id: world.friends.relation(user, other) },
});

function requests({ world, user }: Call<'user'>): FriendRequestDto[] {
  return world.friends.received(user).map(({ id, from, source, status }) => ({
    id,
    requestStatus: { id: status },
    sourceType: source,
    ...relationView(world, user, from),
  }));
}

function ask({ world, user, body }: Call<'user'>) {
  const other = found(
    world.accounts.find(integer(body.targetUserId, 'targetUserId')),
    '用户不存在',
  );
  const id = world.friends.ask(user, other, integer(body.sourceType ?? 3, 'sourceType', 1, 3));
  return { relationStatus: { id } };
}

/** Numbers arrive as the address book stores them, some with a country code. */
function matchPhoneBook({ world, user, body }: Call<'user'>): ExternalFriendsDto {
  const matches: ExternalFriendsDto = {};
  for (const number of list(body.list ?? [], 'list', 20_000)) {
    const digits = text(number, 'list').replace(/\D/g, '');
    const other = digits.length >= 11 ? world.accounts.byPhone(digits.slice(-11)) : undefined;
    if (digits) {
      matches[digits] = other
        ? relationView(world, user, other)
        : { relationStatus: { id: relationStatus.Invite } };
    }
  }
  return matches;
}

export const friendRoutes = [
  ...under('/uc/api', [
    route(
      'GET',
      '/friends',
      'user',
      ({ world, user }): FriendsDto => ({
        list: world.friends.of(user).map(other => relationView(world, user, other)),
      }),
    ),
    route('DELETE', '/friends/:id', 'user', ({ world, user, params }) =>
      world.friends.unfriend(
        user,
        found(world.accounts.find(integer(params.id, 'id')), '用户不存在'),
      ),
    ),
    route('GET', '/friendRequests', 'user', requests),
    route('POST', '/friendRequests', 'user', ask),
    route('POST', '/friendRequests/:id', 'user', ({ world, user, params, body }) => {
      world.friends.respond(
        user,
        integer(params.id, 'id', -1),
        integer(body.requestStatus, 'requestStatus', 2, 3),
      );
      return { result: world.friends.pendingCount(user) };
    }),
    route('POST', '/userRelations/search', 'user', matchPhoneBook),
  ]),
  route('GET', '/message/api/messages/search', 'user', call => {
    const { messages } = call.world;
    return pageOf(call, messages.of(call.user), 12).map(message => messages.view(message));
  }),
];
