/**
 * The loaders of the guess-game screens, for the screen tree.
 * This file is part of the first load, so it must import nothing statically.
 */
export const guessGameScreensIndex = {
  GuessGameList: () => import('./list/GuessGameList').then(m => m.GuessGameList),
  GuessGameInfo: () => import('./detail/GuessGameInfo').then(m => m.GuessGameInfo),
  CombiPickSingle: () => import('./combi/CombiPickSingle').then(m => m.CombiPickSingle),
  CombiDetail: () => import('./combi/CombiDetail').then(m => m.CombiDetail),
  CombiEnterSuccess: () => import('./combi/CombiEnterSuccess').then(m => m.CombiEnterSuccess),
  GuessGameAnswerUserList: () =>
    import('./answerUsers/GuessGameAnswerUserList').then(m => m.GuessGameAnswerUserList),
  ModalGuessGameSubmitting: () =>
    import('./entry/ModalGuessGameSubmitting').then(m => m.ModalGuessGameSubmitting),
  ShareGuessGameDialog: () =>
    import('./share/ShareGuessGameDialog').then(m => m.ShareGuessGameDialog),
};
