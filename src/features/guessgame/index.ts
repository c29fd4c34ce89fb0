/** What other features show of guess games. */
export { PredictionMatchUp } from './matchUp/PredictionMatchUp';
export { LazyMyGuessGameContests as MyGuessGameContests } from './mine/LazyMyGuessGameContests';
