/** Re-exports the helpers that screens use besides widgets and requests. */

export * from '@/foundation/contestRules';
export {
  checkNotExpired,
  createDate,
  createDateTimeString,
  getCountDownToNow,
  getCountUpToNow,
  getDayDiff,
  getDifference,
  getFriendlyNoon,
  getFriendlyWeek,
  getHourDiff,
  getMinDiff,
  getMonment,
  isSameDay,
} from '@/foundation/dates';
export * from '@/foundation/gameMaps';
export * from '@/foundation/helpers';
export * from '@/foundation/lineupRules';
export * from '@/foundation/playerStatistics';
export {
  getBasketballScoring,
  getDotaScoring,
  getKogScoring,
  getLolScoringPlayer,
  getLolScoringTeam,
  getSoccerScoringAttMid,
  getSoccerScoringDefender,
  getSoccerScoringGoalkeeper,
  parseAppConfigScoringToMap,
  setScoring,
} from '@/foundation/scoring';
export * from '@/foundation/shareTexts';
export {
  callApiAsync,
  getFriendlyHttpErrorMessage,
  getHttpResponseHeader,
  HttpResponseHeaders,
} from './httpCore';
export { exListViewFetchDataAction } from './paging';
export {
  generateCacheKey,
  getFromCache,
  putInCache,
  removeCacheValue,
  removeCacheValues,
} from './responseCache';
