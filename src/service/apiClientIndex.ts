/** Re-exports every request action and the actions that control requests. */

export * from './endpoints/account';
export * from './endpoints/community';
export * from './endpoints/configFiles';
export * from './endpoints/contests';
export * from './endpoints/guessGames';
export * from './endpoints/leaderboards';
export * from './endpoints/mall';
export * from './endpoints/news';
export * from './endpoints/schedules';
export * from './endpoints/user';
export * from './endpoints/userContests';
export {
  buildMediaUrl,
  cancelFetch,
  invalidateFetchResult,
  removeFetchResult,
} from './httpAction';
