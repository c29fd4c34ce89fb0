/** What the rest of the app uses of the account at its start. Screens are fetched by their routes. */
export { authSaga } from './auth/authSaga';
export { wechatAccount } from './socialAccounts';
