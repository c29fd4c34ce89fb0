/** Guess games for tests and the gallery. */
import { GuessGameCategory, GuessGamePayoutSetting } from '@/foundation/codes/guessGames';
import type { GuessGameDto, PredictionDto } from '@/foundation/records';

/** A custom guess game whose answers have the ids 1, 2, and so on. */
export const aPrediction = (
  changes: Partial<PredictionDto> = {},
  answers = ['大分', '小分'],
  question = '总得分会超过210吗？',
): PredictionDto => ({
  id: 7,
  title: '总分竞猜',
  sportsId: 1,
  category: GuessGameCategory.Custom,
  payoutSetting: GuessGamePayoutSetting.DynamicByUserEntry,
  startTime: '2099-05-12T08:30:00+08:00',
  entryFee: 10,
  entryFeeTypesSet: [{ id: 2, name: '点券' }],
  rewardType: { id: 1, name: '金币' },
  curParticipant: 25,
  currentTotalPrizePool: 480,
  userMaxTotalEntryQuantity: 3,
  survey: {
    id: 70,
    questions: [
      {
        id: 701,
        type: 1,
        contentZhCn: question,
        photoCaption: '火箭',
        photo2Caption: '公牛',
        answers: answers.map((contentZhCn, index) => ({
          id: index + 1,
          contentZhCn,
          odds: 1.5 + index,
          predictionAnswerStatistic: { averageReward: 12.35 + index, totalPersons: 10 + index },
        })),
      },
    ],
  },
  ...changes,
});

export const WITH_ODDS = { payoutSetting: GuessGamePayoutSetting.WithOdds };

/** A guess game in which the user has `entries` entries on the given answer. */
export const entered = (
  prediction: PredictionDto,
  answerId: number,
  entries: number,
): GuessGameDto => ({
  prediction,
  userEntryQuantity: entries,
  userPredictions: [
    {
      id: 9,
      prediction,
      numberOfEntries: entries,
      userSurvey: { userQuestions: [{ questionId: 701, userAnswer: [{ answerId }] }] },
    },
  ],
});
