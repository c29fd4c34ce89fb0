import { GuessGameCategory } from '@/foundation/codes/guessGames';
import type { PredictionDto, UserPredictionDto } from '@/foundation/records';

/** Three questions "题1" to "题3". Question 1 has the answers 11 ("1甲") and 12 ("1乙"), and so on. */
export const aCombination = (results: number[] = []): PredictionDto => ({
  id: 5,
  title: '三连猜',
  category: GuessGameCategory.Combi,
  entryFee: 5,
  userMaxTotalEntryQuantity: 3,
  users: [{ id: 2, nick: '对手' }],
  survey: {
    id: 50,
    questions: [1, 2, 3].map(id => ({
      id,
      contentZhCn: `题${id}`,
      resultAnswerId: results[id - 1],
      answers: ['甲', '乙'].map((name, at) => ({ id: id * 10 + at + 1, contentZhCn: id + name })),
    })),
  },
});

export const anEntry = (answerIds: number[], more?: UserPredictionDto): UserPredictionDto => ({
  id: 70,
  entryQuantity: 1,
  numberOfEntries: 1,
  user: { id: 1, nick: '我' },
  userSurvey: {
    userQuestions: answerIds.map((answerId, at) => ({
      questionId: at + 1,
      userAnswer: [{ answerId }],
    })),
  },
  ...more,
});
