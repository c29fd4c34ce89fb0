/** What other features show of the user's contests. Screens are fetched by their routes. */
export { UpcomingPage } from './upcoming/UpcomingPage';
