/** The account's exports for other features. Screens are loaded through `settingScreensIndex`. */
export { authSaga } from './auth/authSaga';
export { useAddFriend } from './profile/useAddFriend';
export { wechatAccount } from './socialAccounts';
