import {
  GuessGameCategory,
  GuessGamePayoutSetting,
  GuessGameRewardStatus,
  GuessGameStatus,
} from '@/foundation/codes/guessGames';
import type { PredictionDto } from '@/foundation/records';
import { type Loose, openServices, type Services, type User } from './testing/client';

let services: Services;
let user: User;
const phone = '13612345678';

beforeEach(async () => {
  services = await openServices();
  user = await services.signUp(phone);
  await services.control.setBalance(phone, { tickets: 1000, coupons: 0 });
});
afterEach(() => services.close());

const GUESSES = '/fantasy/api/v0/userPredictions';

async function open(wanted: Partial<PredictionDto>): Promise<Loose> {
  const games = await user.call('GET', '/fantasy/api/v0/predictions/joinable');
  return games.body.find(({ prediction }: Loose) =>
    Object.entries(wanted).every(([key, value]) => prediction[key] === value),
  ).prediction;
}

const guess = (prediction: Loose, answer: number, entryQuantity: number) =>
  user.call('POST', GUESSES, {
    predictionId: prediction.id,
    entryQuantity,
    userSurvey: {
      surveyId: prediction.survey.id,
      questions: prediction.survey.questions.map((question: Loose) => ({
        questionId: question.id,
        userAnswerDtos: [{ answerId: question.answers[answer].id }],
      })),
    },
  });

const skipTo = (time: string) =>
  services.control.skipMinutes((Date.parse(time) - Date.now()) / 60_000 + 1);

test('entries are paid once each, up to the limit, and the right answer wins its odds', async () => {
  const prediction = await open({ payoutSetting: GuessGamePayoutSetting.WithOdds });
  const { entryFee, userMaxTotalEntryQuantity: most } = prediction;
  const first = await guess(prediction, 0, 1);
  expect(first.status).toBe(200);
  expect((await guess(prediction, 1, 1)).body.code).toBe(706);
  const more = await Promise.all(
    Array.from({ length: most + 3 }, () =>
      user.call('PATCH', `${GUESSES}/${first.body.id}/entry/1`),
    ),
  );
  expect(more.filter(({ status }) => status === 200)).toHaveLength(most - 1);
  expect((await user.info()).currentPoint).toBe(1000 - most * entryFee);

  await skipTo(prediction.startTime);
  expect((await guess(prediction, 0, 1)).body.code).toBe(706);
  await services.control.skipMinutes(6 * 60);
  const { body } = await user.call('GET', `${GUESSES}/${first.body.id}`);
  const { odds } = body.prediction.survey.questions[0].answers[0];
  const isRight = body.rewardStatus.id === GuessGameRewardStatus.CompletedWinReward;
  expect((await user.info()).currentRedeemablePoint).toBeCloseTo(
    isRight ? (Math.floor(odds * entryFee * 10 + 0.001) / 10) * most : 0,
  );
});

test('a combination ranks everybody, and hands out what its pool holds', async () => {
  const prediction = await open({ category: GuessGameCategory.Combi });
  const entered = await guess(prediction, 0, 1);
  expect(entered.status).toBe(200);
  await skipTo(prediction.startTime);
  await services.control.skipMinutes(8 * 60);
  const { body } = await user.call('GET', `${GUESSES}/${entered.body.id}`);
  const awards = body.opponents.map((other: Loose) => other.awardedPoint ?? 0);
  expect(awards.length).toBe(body.prediction.curParticipant);
  expect(body.prediction.users).toHaveLength(body.prediction.curParticipant);
  const sum = awards.reduce((total: number, award: number) => total + award, 0);
  expect(sum).toBeGreaterThan(0);
  expect(sum).toBeLessThanOrEqual(body.prediction.currentTotalPrizePool);
});

test('the control moves a guess game through its statuses one by one', async () => {
  const { id } = await open({ category: GuessGameCategory.Team });
  const { ClosedForEntry, Started, Calculating, Rewarding, RewardEnd } = GuessGameStatus;
  for (const status of [ClosedForEntry, Started, Calculating, Rewarding, RewardEnd]) {
    expect(await services.control.advancePrediction(id)).toEqual({ status });
  }
  await expect(services.control.advancePrediction(id)).rejects.toThrow('over');
});

test('a canceled guess game refunds every fee', async () => {
  const prediction = await open({ payoutSetting: GuessGamePayoutSetting.DynamicByUserEntry });
  await guess(prediction, 0, 2);
  expect((await user.info()).currentPoint).toBeLessThan(1000);
  await services.control.cancelPrediction(prediction.id, '比赛延期');
  await services.control.cancelPrediction(prediction.id, '比赛延期');
  expect((await user.info()).currentPoint).toBe(1000);
});

test('the lottery requires a lineup, takes its fee once, and pays the best one', async () => {
  const periods = await user.call('GET', '/fantasy/api/v0/lottos/search?statuses=1');
  const [lotto] = periods.body.lottos;
  const enter = () => user.call('POST', '/fantasy/api/v0/userLottos', { lottoId: lotto.id });
  expect((await enter()).body.code).toBe(952);

  const contest = (await user.contests(1)).find(
    ({ gamesGroupingId }) => gamesGroupingId === lotto.gamesGroupingId,
  );
  const full = await user.contest(contest?.id as number);
  const lineup = await user.enter(full.id as number, await services.draft(full));
  const before = (await user.info()).currentPoint as number;
  const answers = await Promise.all([enter(), enter(), enter()]);
  expect(answers.filter(({ status }) => status === 200)).toHaveLength(1);
  expect((await user.info()).currentPoint).toBe(before - lotto.entryFee);

  await services.control.setBestLottoLineup(lotto.id, lineup.body.id);
  await skipTo(lotto.startTime);
  await services.control.skipMinutes(24 * 60);
  const { body } = await user.call('GET', `/fantasy/api/v0/lottos/${lotto.id}`);
  const { id } = await user.info();
  expect(body.lottoPrizePayouts).toContainEqual(expect.objectContaining({ userId: id }));
});
