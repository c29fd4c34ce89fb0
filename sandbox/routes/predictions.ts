import { GuessGameCategory, GuessGameStatus } from '@/foundation/codes/guessGames';
import type { AnswerUserDto, UserPredictionDto } from '@/foundation/records';
import { integer, numbers, record, records } from '../core/input';
import { pageOf } from '../core/paging';
import { badRequest, forbidden } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { groupOf } from '../data/leagues';
import { guessGameView, guessView, predictionView } from '../views/predictions';
import { summaryOf } from '../world/accounts';
import { answerId, type Guess, type Prediction, questionId } from '../world/guessGame';

function joinable({ world, query, user }: Call) {
  const now = world.clock.now();
  const groups = numbers(query.sportsGroups, 'sportsGroups');
  const payouts = numbers(query.payoutSettings, 'payoutSettings');
  return world.predictions.all
    .filter(prediction => world.predictions.status(prediction, now) === GuessGameStatus.Open)
    .filter(({ sportsId }) => groups.length === 0 || groups.includes(groupOf(sportsId)))
    .filter(({ payout }) => payouts.length === 0 || payouts.includes(payout))
    .sort((a, b) => a.start - b.start)
    .map(prediction => guessGameView(world, prediction, user));
}

/** The chosen answer of every question, in their order. */
function readPicks(prediction: Prediction, survey: unknown): number[] {
  const given = records(record(survey, 'userSurvey').questions, 'questions');
  return prediction.questions.map((question, i) => {
    const own = given.find(entry => Number(entry.questionId) === questionId(prediction, i));
    const [answer] = own ? records(own.userAnswerDtos, 'userAnswerDtos') : [];
    const pick = question.answers.findIndex(
      (_, j) => answerId(prediction, i, j) === Number(answer?.answerId),
    );
    if (pick < 0) throw badRequest('请回答所有问题');
    return pick;
  });
}

function enter({ world, user, body }: Call<'user'>): UserPredictionDto {
  const prediction = world.predictions.find(integer(body.predictionId, 'predictionId'));
  const quantity = integer(body.entryQuantity, 'entryQuantity', 1, 1000);
  const picks = readPicks(prediction, body.userSurvey);
  return guessView(world, world.predictions.enter(user, prediction, picks, quantity));
}

function ownGuess({ world, user, params }: Call<'user'>): Guess {
  const guess = world.predictions.findGuess(integer(params.id, 'id'));
  if (guess.user !== user) throw forbidden();
  return guess;
}

function search(call: Call<'user'>): UserPredictionDto[] {
  const { world, user, query } = call;
  const now = world.clock.now();
  const statuses = numbers(query.predictionStatuses, 'predictionStatuses');
  const own = world.predictions
    .of(user)
    .filter(
      ({ prediction }) =>
        statuses.length === 0 || statuses.includes(world.predictions.status(prediction, now)),
    )
    .sort((a, b) => b.prediction.start - a.prediction.start || b.id - a.id);
  return pageOf(call, own, 10).map(guess => ({
    ...guessView(world, guess),
    prediction: predictionView(world, guess.prediction),
  }));
}

function detail({ world, params }: Call): UserPredictionDto {
  const guess = world.predictions.findGuess(integer(params.id, 'id'));
  const { prediction } = guess;
  const isRanked = prediction.category === GuessGameCategory.Combi && guess.rank !== undefined;
  const field = isRanked ? world.predictions.field(prediction) : [];
  return {
    ...guessView(world, guess),
    prediction: predictionView(world, prediction),
    opponents: field
      .sort((a, b) => (a.rank ?? 0) - (b.rank ?? 0))
      .map(other => guessView(world, other)),
  };
}

function answerUsers(call: Call<'user'>): AnswerUserDto[] {
  const { world, query } = call;
  const prediction = world.predictions.find(integer(query.predictionId, 'predictionId'));
  const wanted = integer(query.answerId, 'answerId');
  const rows = world.predictions
    .field(prediction)
    .filter(({ picks }) => picks.some((pick, i) => answerId(prediction, i, pick) === wanted));
  return pageOf(call, rows, 12).map(({ user, quantity }) => ({
    user: summaryOf(user),
    entryQuantity: quantity,
  }));
}

export const predictionRoutes = under('/fantasy/api/v0', [
  route('GET', '/predictions/joinable', 'either', joinable),
  route('GET', '/prediction/answerUserList', 'user', answerUsers),
  route('GET', '/prediction/:id', 'either', ({ world, params, user }) =>
    guessGameView(world, world.predictions.find(integer(params.id, 'id')), user),
  ),
  route('POST', '/userPredictions', 'user', enter),
  route('GET', '/userPredictions/search', 'user', search),
  route('GET', '/userPredictions/:id', 'user', detail),
  route('PUT', '/userPredictions/:id', 'user', call => {
    const guess = ownGuess(call);
    call.world.predictions.changePicks(guess, readPicks(guess.prediction, call.body));
    return guessView(call.world, guess);
  }),
  route('PATCH', '/userPredictions/:id/entry/:quantity', 'user', call => {
    const quantity = integer(call.params.quantity, 'quantity', 1, 1000);
    return guessView(call.world, call.world.predictions.addEntries(ownGuess(call), quantity));
  }),
]);
