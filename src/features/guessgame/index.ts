/** The guess-game components that other features render. */
export { PredictionMatchUp } from './matchUp/PredictionMatchUp';
export { LazyMyGuessGameContests as MyGuessGameContests } from './mine/LazyMyGuessGameContests';
