/** What the rest of the app uses of the account. Screens are fetched by their routes. */
export { authSaga } from './auth/authSaga';
export { useAddFriend } from './profile/useAddFriend';
export { wechatAccount } from './socialAccounts';
