/**
 * The loaders of the user's own guess games, for the screen tree and `LazyMyGuessGameContests`.
 * This file is part of the first load, so it must import nothing statically.
 */
export const myGuessGameScreensIndex = {
  MyGuessGameContests: () => import('./MyGuessGameContests').then(m => m.MyGuessGameContests),
  MyGuessGameInfo: () => import('./MyGuessGameInfo').then(m => m.MyGuessGameInfo),
  ModalGuessGameAnswerComparison: () =>
    import('./ModalGuessGameAnswerComparison').then(m => m.ModalGuessGameAnswerComparison),
};
