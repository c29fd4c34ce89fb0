/**
 * The loaders of the community's home and the forum's screens, for the screen tree.
 * This file is part of the first load, so it must import nothing statically.
 */
export const communityScreensIndex = {
  CommunityLobby: () => import('./home/CommunityLobby').then(m => m.CommunityLobby),
  Section: () => import('./forum/list/Section').then(m => m.Section),
  Post: () => import('./forum/post/Post').then(m => m.Post),
  CreatePost: () => import('./forum/compose/CreatePost').then(m => m.CreatePost),
  SelectTag: () => import('./forum/compose/SelectTag').then(m => m.SelectTag),
};
