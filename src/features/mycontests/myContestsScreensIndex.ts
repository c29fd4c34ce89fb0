/**
 * The loaders of the screens of the user's contests, for the screen tree.
 * This file is part of the first load, so it must import nothing statically.
 */
export const myContestsScreensIndex = {
  MyContestsHome: () => import('./home/MyContestsHome').then(m => m.MyContestsHome),
  LiveContest: () => import('./live/LiveContest').then(m => m.LiveContest),
  EditUserContest: () => import('./editing/EditUserContest').then(m => m.EditUserContest),
  EditUserDefinedUserContest: () =>
    import('./editing/EditUserDefinedUserContest').then(m => m.EditUserDefinedUserContest),
};
