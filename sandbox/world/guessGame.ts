import type { ContestRewardType, EntryFeeType } from '@/foundation/codes/contests';
import type { GuessGameCategory, GuessGamePayoutSetting } from '@/foundation/codes/guessGames';
import type { User } from './accounts';
import type { Player, Team } from './players';
import type { Game } from './season';
import type { Payment } from './wallet';

export type Answer = { text: string; weight: number; odds?: number; team?: Team; player?: Player };

export type Question = {
  text: string;
  answers: Answer[];
  /** Pictures beside an odds question. */
  sides?: [Team, Team];
  /** The index of the right answer, once the games are over. */
  result: () => number;
};

export type PredictionPlan = {
  title: string;
  sportsId: number;
  category: GuessGameCategory;
  payout: GuessGamePayoutSetting;
  games: Game[];
  players?: [Player, Player];
  questions: Question[];
  fee: number;
  feeTypes: EntryFeeType[];
  reward: ContestRewardType;
  /** The reward for one entry when the payout is fixed. */
  fixedReward?: number;
  /** For combinations: each rank's share of the pool, in percent. */
  places?: number[];
  /** The maximum number of entries for one user. */
  most: number;
  /** How many simulated users have entered by the start. */
  crowd: number;
};

export type Prediction = PredictionPlan & {
  id: number;
  start: number;
  end: number;
  /** When the rewards are paid. */
  payday: number;
  cancelReason?: string;
  guesses: Guess[];
};

/** A user's entry in a guess game. */
export type Guess = {
  id: number;
  prediction: Prediction;
  user: User;
  /** The chosen answer of each question. */
  picks: number[];
  quantity: number;
  payments: Payment[];
  time: number;
  award?: number;
  rank?: number;
};

export const questionId = ({ id }: Prediction, index: number) => id * 100 + index + 1;
export const answerId = (prediction: Prediction, question: number, answer: number) =>
  questionId(prediction, question) * 10 + answer + 1;
