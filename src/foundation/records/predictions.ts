import type { CodeDto, TimeText, UserSummaryDto } from './common';
import type { LineupPositionDto } from './contests';
import type { MatchDto } from './games';
import type { PlayerDto, StatisticDto } from './players';

export type PredictionMatchDto = MatchDto & {
  homeTeamPhotoUrl?: string;
  homeTeamPhotoUrlDark?: string;
  awayTeamPhotoUrl?: string;
  awayTeamPhotoUrlDark?: string;
  /** `GuessGamePredictionMatchWinner` */
  winner?: CodeDto;
};

export type PredictionPlayerMatchDto = {
  sportsType?: number;
  isHomeGame?: boolean;
  match?: MatchDto;
  player?: PlayerDto;
  fantasyPoint?: number;
  statistic?: StatisticDto;
  /** `GuessGamePredictionPlayerWinner` */
  winType?: CodeDto;
  winner?: CodeDto;
};

export type PredictionAnswerDto = {
  id?: number;
  content?: string;
  contentZhCn?: string;
  description?: string;
  photoUrl?: string;
  odds?: number;
  predictionAnswerStatistic?: { averageReward?: number; totalPersons?: number };
  predictionMatch?: PredictionMatchDto;
  predictionPlayerMatch?: PredictionPlayerMatchDto;
};

export type PredictionQuestionDto = {
  id?: number;
  /** `QuestionType` */
  type?: number;
  content?: string;
  contentZhCn?: string;
  photoUrl?: string;
  photoCaption?: string;
  photo2Url?: string;
  photo2Caption?: string;
  photoDelimiter?: string;
  /** the right answer, once it is known */
  resultAnswerId?: number | null;
  answers?: PredictionAnswerDto[];
};

/** A guess game. */
export type PredictionDto = {
  id?: number;
  title?: string;
  /** `GuessGameStatus` */
  status?: number;
  /** `GuessGameCategory` */
  category?: number;
  /** `GuessGamePayoutSetting` */
  payoutSetting?: number;
  sportsId?: number;
  sportsGroup?: CodeDto;
  startTime?: TimeText;
  cancelReason?: string;
  entryFee?: number;
  entryFeeTypesSet?: CodeDto[];
  rewardType?: CodeDto;
  curParticipant?: number;
  currentTotalPrizePool?: number;
  totalEntryQuantity?: number;
  userMaxTotalEntryQuantity?: number;
  users?: UserSummaryDto[];
  predictionPayouts?: { rank?: number; amount?: number; correctAnswer?: number }[];
  predictionMatch?: PredictionMatchDto;
  predictionPlayerMatches?: PredictionPlayerMatchDto[];
  survey?: { id?: number; questions?: PredictionQuestionDto[] };
};

/** A user's entry in a guess game. */
export type UserPredictionDto = {
  id?: number;
  predictionId?: number;
  prediction?: PredictionDto;
  sportsId?: number;
  entryFee?: number;
  entryQuantity?: number;
  numberOfEntries?: number;
  correctAnswer?: number;
  ranking?: number;
  /** `GuessGameRewardStatus` */
  rewardStatus?: CodeDto;
  rewardAmount?: number;
  rewardType?: CodeDto;
  awardedPoint?: number;
  user?: UserSummaryDto;
  opponents?: UserPredictionDto[];
  userSurvey?: {
    userQuestions?: { questionId?: number; userAnswer?: { answerId?: number }[] }[];
  };
};

/** A guess game with the user's entries. */
export type GuessGameDto = {
  prediction?: PredictionDto;
  userEntryQuantity?: number;
  userPredictions?: UserPredictionDto[];
};

/** A user who chose an answer. */
export type AnswerUserDto = { user?: UserSummaryDto; entryQuantity?: number };

export type LottoPrizePayoutDto = {
  userId?: number;
  user?: UserSummaryDto;
  awardedPoints?: number;
  rewardType?: CodeDto;
  awardedUserLineupId?: number;
};

/** One period of the lineup lottery. */
export type LottoDto = {
  id?: number;
  sportsId?: number;
  gamesGroupingId?: number;
  lineupTemplateId?: number;
  startTime?: TimeText;
  /** `LottoStatus` */
  status?: CodeDto;
  entryFee?: number;
  /** by how much the pool grows for each ticket */
  entryFeeRatio?: number;
  basePrize?: number;
  totalPrize?: number;
  curParticipant?: number;
  participated?: boolean;
  lottoPrizePayouts?: LottoPrizePayoutDto[];
  optimalUserLineup?: {
    lineupPositions?: LineupPositionDto[] | { [lineupPositionId: string]: LineupPositionDto };
  };
};

export type LottosDto = { lottos?: LottoDto[] };
