const guessGameStatusCodes = {
  Open: 1,
  Started: 2,
  Calculating: 3,
  Rewarding: 4,
  RewardEnd: 5,
  Cancel: 6,
  ClosedForEntry: 7,
} as const;

export const GuessGameStatus = Object.freeze({
  ...guessGameStatusCodes,
  isCompleted: (status?: number | null): boolean =>
    status != null &&
    status >= guessGameStatusCodes.Started &&
    status <= guessGameStatusCodes.Cancel,
  /** Returns a new array on each call. */
  getCompleted: (): number[] => [2, 3, 4, 5, 6],
});

export enum GuessGameRewardStatus {
  Upcoming = 1,
  CompletedNoReward = 2,
  RewardCalculating = 3,
  CompletedWinReward = 4,
  CompletedPendingPayout = 5,
  Canceled = 6,
}

export enum GuessGameCategory {
  Team = 1,
  Player = 2,
  Custom = 3,
  Combi = 4,
}

export enum GuessGamePayoutSetting {
  DynamicByUserEntry = 1,
  Fixed = 2,
  WithOdds = 3,
}

export enum GuessGamePredictionMatchWinner {
  Home = 1,
  Away = 2,
  Draw = 3,
}

export enum GuessGamePredictionPlayerWinner {
  Win = 1,
  Lose = 2,
  Draw = 3,
}

export enum QuestionType {
  SingleChoice = 1,
}

export enum LottoStatus {
  Initial = 1,
  Started = 2,
  Calculating = 3,
  Canceled = 4,
  Completed = 5,
}
