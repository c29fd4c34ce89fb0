/**
 * The loaders of the friends screens, for the screen tree.
 * This file is part of the first load, so it must import nothing statically.
 */
export const friendsScreensIndex = {
  Friends: () => import('./list/Friends').then(m => m.Friends),
  FriendsRequest: () => import('./requests/FriendsRequest').then(m => m.FriendsRequest),
  MyContacts: () => import('./contacts/MyContacts').then(m => m.MyContacts),
  SearchResult: () => import('./search/SearchResult').then(m => m.SearchResult),
};
