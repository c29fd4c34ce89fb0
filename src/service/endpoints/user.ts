import type {
  CelebChallengerDetailDto,
  PointLogDto,
  PurchaseOrderDto,
  SearchedUserDto,
  ShareInfoDto,
  UserInfoDto,
  UserProfileDto,
} from '@/foundation/records';
import { endpoint } from '../httpAction';
import type { AsUser, Expand, Id, Paging, Values } from './fields';

export const getUserInfo = endpoint<Expand, UserInfoDto>(
  'getUserInfo',
  'GET account/signedin/users',
  {
    token: 'user',
    cache: 300,
    query: payload => ({
      expand: 'expand' in payload ? payload.expand : 'wechat_user,qq_user,weibo_user',
    }),
  },
);

/** `avatar` is the new picture in base64. An empty string leaves the avatar or nick unchanged. */
type ProfileChanges = { avatar?: string; nick?: string; sex?: number };

export const updateUserInfo = endpoint<{ data: ProfileChanges }>(
  'updateUserInfo',
  'PATCH account/users/info',
  { token: 'user', body: ({ data }) => data },
);

export const getUserPointLogs = endpoint<
  Paging & { fields?: Values; types?: Values },
  PointLogDto[]
>('getUserPointLogs', 'GET account/userPointLogs/search', {
  token: 'user',
  query: ['pageNo', 'pageSize', 'fields', 'types'],
});

export const searchUsers = endpoint<
  Expand & { keyword?: string; nick?: string; phone?: Id; fields?: Values },
  SearchedUserDto[]
>('searchUsers', 'GET account/users/search', {
  token: 'user',
  supportsImmutable: true,
  query: ['keyword', 'nick', 'phone', 'fields', 'expand'],
});

/** The user's invitations: who invited, who was invited, and what that earns. */
export const getShareInfo = endpoint<object, ShareInfoDto>(
  'getShareInfo',
  'GET account/share/info',
  { token: 'user', cache: 300 },
);

/** Any user's public profile. With the user's token it also says whether the two are friends. */
export const getUserProfile = endpoint<{ userId: Id } & Expand & AsUser, UserProfileDto>(
  'getUserProfile',
  'GET fantasy/v0/userProfiles/{userId}',
  { token: 'userOrService', supportsImmutable: true, preservePayload: true, query: ['expand'] },
);

export const getHistoryOrders = endpoint<
  Paging & Expand & { sources?: Values },
  PurchaseOrderDto[]
>('getHistoryOrders', 'GET fantasy/v0/purchaseOrders/search', {
  token: 'user',
  query: ['sources', 'pageNo', 'pageSize', 'expand'],
});

/** An order is paid when the name of its status is "成功". */
export const getPaymentStatus = endpoint<{ id: Id }, { status?: { name?: string } }>(
  'getPaymentStatus',
  'POST fantasy/v0/purchaseOrders/{id}/paymentStatus',
  { token: 'user', body: () => ({}) },
);

/** The user's record against the star of a celebrity room. */
export const getCelebChallengerDetail = endpoint<
  { sportCategory: Id; timeCategory: Id; opponentUserId?: Id },
  CelebChallengerDetailDto
>(
  'getCelebChallengerDetail',
  'GET fantasy/v0/userProfiles/contestChallenges/sportCategories/{sportCategory}/timeCategories/{timeCategory}',
  { token: 'user', query: ['opponentUserId'] },
);
