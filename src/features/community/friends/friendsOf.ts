import type { FriendsDto, UserSummaryDto } from '@/foundation/records';

/** The users in a response of `getFriends`. Entries without a user are skipped. */
export const friendsOf = (reply?: FriendsDto): UserSummaryDto[] =>
  reply?.list?.flatMap(({ relationUser }) => relationUser ?? []) ?? [];
