/**
 * Loads every table of endpoints. Whatever is made from the registry of requests (reducers,
 * watchers) imports this file first: a request that is described later would get none of them.
 */
import './account';
import './community';
import './configFiles';
import './contests';
import './guessGames';
import './leaderboards';
import './mall';
import './news';
import './schedules';
import './user';
import './userContests';
