/**
 * The loaders of the lottery's screens, for the screen tree.
 * This file is part of the first load, so it must import nothing statically.
 */
export const lottoScreensIndex = {
  Lotto: () => import('./current/Lotto').then(m => m.Lotto),
  LottoDetail: () => import('./detail/LottoDetail').then(m => m.LottoDetail),
  LottoHistory: () => import('./history/LottoHistory').then(m => m.LottoHistory),
  LottoHistoryDetail: () => import('./history/LottoHistoryDetail').then(m => m.LottoHistoryDetail),
  MyLottoLineup: () => import('./lineups/MyLottoLineup').then(m => m.MyLottoLineup),
};
