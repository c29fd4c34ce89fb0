/**
 * The loaders of the news screens, for the screen tree.
 * This file is part of the first load, so it must import nothing statically.
 */
export const newsScreensIndex = {
  NewsHome: () => import('./NewsHome').then(m => m.NewsHome),
  SportsSchedule: () => import('./schedule/SportsSchedule').then(m => m.SportsSchedule),
};
