import { UserPermissions } from '@/foundation/codes/account';
import { UserInfoUtils } from '@/foundation/helpers';
import { type RootState, selectAppConfig, selectUserInfo } from '@/service/selectors';

/** The forum's sections by name. `undefined` until the app config has loaded. */
export const selectForumSections = (state: RootState) =>
  selectAppConfig(state)?.uiLayout?.communityForumSections;

export const selectIsForumAdmin = (state: RootState) =>
  UserInfoUtils.checkUserInfoPermission(selectUserInfo(state), UserPermissions.ForumAdministration);
