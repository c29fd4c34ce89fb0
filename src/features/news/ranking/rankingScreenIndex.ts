/**
 * The loader of the honour board, for the screen tree.
 * This file is part of the first load, so it must import nothing statically.
 */
export const rankingScreenIndex = {
  Ranking: () => import('./Ranking').then(m => m.Ranking),
};
