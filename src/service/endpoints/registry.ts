/**
 * Imports every endpoint table. Code that builds reducers or watchers from `requests` imports this
 * file first, because an endpoint that is registered later would get neither.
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
