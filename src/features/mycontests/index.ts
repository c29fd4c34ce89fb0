/** The exports for other features. Screens are loaded through `myContestsScreensIndex`. */
export { UpcomingPage } from './upcoming/UpcomingPage';
