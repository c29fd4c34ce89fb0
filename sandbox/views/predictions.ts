import {
  GuessGameCategory,
  GuessGamePredictionMatchWinner,
  GuessGamePredictionPlayerWinner,
  QuestionType,
} from '@/foundation/codes/guessGames';
import type {
  GuessGameDto,
  PredictionAnswerDto,
  PredictionDto,
  PredictionMatchDto,
  PredictionPlayerMatchDto,
  PredictionQuestionDto,
  StatisticDto,
  UserPredictionDto,
} from '@/foundation/records';
import { groupOf } from '../data/leagues';
import { summaryOf, type User } from '../world/accounts';
import type { Line } from '../world/boxScores/types';
import {
  answerId,
  type Guess,
  type Prediction,
  type Question,
  questionId,
} from '../world/guessGame';
import type { Player } from '../world/players';
import type { Game } from '../world/season';
import type { World } from '../world/world';
import { feeTypes, rewardTypes } from './contests';
import { badgeUrl, matchView } from './games';
import { playerView } from './players';

/** Most guess games show only a strip of avatars. A combination lists all its participants. */
const AVATARS_SHOWN = 20;

function predictionMatch(world: World, game: Game): PredictionMatchDto {
  const now = world.clock.now();
  const over = now >= game.end;
  const { home, away } = world.season.box(game, now);
  const { Home, Away, Draw } = GuessGamePredictionMatchWinner;
  return {
    ...matchView(world, game),
    homeTeamPhotoUrl: badgeUrl(game.home),
    homeTeamPhotoUrlDark: badgeUrl(game.home, true),
    awayTeamPhotoUrl: badgeUrl(game.away),
    awayTeamPhotoUrlDark: badgeUrl(game.away, true),
    winner: over ? { id: home === away ? Draw : home > away ? Home : Away } : undefined,
  };
}

/** An esports match also lists the player's games one by one. */
function statisticOf(line?: Line): StatisticDto | undefined {
  if (!line?.games) return line?.statistic;
  const games = line.games.map(({ gameNo, statistic, points }) => [
    gameNo,
    { ...statistic, fantasyPoints: points },
  ]);
  return { ...line.statistic, gameStatistic: Object.fromEntries(games) };
}

function playerMatch(
  world: World,
  game: Game,
  players: [Player, Player],
  index: number,
): PredictionPlayerMatchDto {
  const now = world.clock.now();
  const player = players[index];
  const { lines } = world.season.box(game, now);
  const [own = 0, other = 0] = [player, players[1 - index]].map(({ id }) => lines.get(id)?.points);
  const { Win, Lose, Draw } = GuessGamePredictionPlayerWinner;
  return {
    sportsType: game.sportsId,
    isHomeGame: player.team === game.home,
    match: matchView(world, game),
    player: playerView(world, player),
    fantasyPoint: own,
    statistic: statisticOf(lines.get(player.id)),
    winType: now >= game.end ? { id: own === other ? Draw : own > other ? Win : Lose } : undefined,
  };
}

function questionView(
  world: World,
  prediction: Prediction,
  question: Question,
  index: number,
): PredictionQuestionDto {
  const known = world.clock.now() >= prediction.end && !prediction.cancelReason;
  const [left, right] = question.sides ?? [];
  return {
    id: questionId(prediction, index),
    type: QuestionType.SingleChoice,
    content: question.text,
    contentZhCn: question.text,
    photoUrl: left && badgeUrl(left),
    photoCaption: left && (left.aliasZhCn ?? left.alias),
    photo2Url: right && badgeUrl(right),
    photo2Caption: right && (right.aliasZhCn ?? right.alias),
    photoDelimiter: left && 'vs',
    resultAnswerId: known ? answerId(prediction, index, question.result()) : undefined,
    answers: question.answers.map((_, answer) => answerView(world, prediction, index, answer)),
  };
}

function answerView(
  world: World,
  prediction: Prediction,
  question: number,
  index: number,
): PredictionAnswerDto {
  const { text, odds, team, player } = prediction.questions[question].answers[index];
  const field = world.predictions.field(prediction);
  const [game] = prediction.games;
  return {
    id: answerId(prediction, question, index),
    content: text,
    contentZhCn: text,
    description: prediction.category === GuessGameCategory.Combi && !team ? text : undefined,
    photoUrl: (team && badgeUrl(team)) ?? (player && playerView(world, player).photoUrl),
    odds,
    predictionAnswerStatistic: {
      averageReward: world.predictions.rewardFor(prediction, question, index),
      totalPersons: field.filter(({ picks }) => picks[question] === index).length,
    },
    predictionMatch: team && {
      homeTeamAlias: team.alias,
      homeTeamAliasZhCn: team.aliasZhCn,
      homeTeamPhotoUrl: badgeUrl(team),
    },
    predictionPlayerMatch:
      player && prediction.players
        ? playerMatch(world, game, prediction.players, index)
        : undefined,
  };
}

export function predictionView(world: World, prediction: Prediction): PredictionDto {
  const { predictions, clock } = world;
  const field = predictions.field(prediction);
  const [game] = prediction.games;
  const { players, category } = prediction;
  const listed = category === GuessGameCategory.Combi ? field : field.slice(0, AVATARS_SHOWN);
  return {
    id: prediction.id,
    title: prediction.title,
    status: predictions.status(prediction, clock.now()),
    category: prediction.category,
    payoutSetting: prediction.payout,
    sportsId: prediction.sportsId,
    sportsGroup: { id: groupOf(prediction.sportsId) },
    startTime: clock.iso(prediction.start),
    cancelReason: prediction.cancelReason,
    entryFee: prediction.fee,
    entryFeeTypesSet: feeTypes(prediction.feeTypes),
    rewardType: rewardTypes[prediction.reward],
    curParticipant: field.length,
    currentTotalPrizePool: predictions.pool(prediction),
    totalEntryQuantity: predictions.entriesOf(prediction),
    userMaxTotalEntryQuantity: prediction.most,
    users: listed.map(({ user }) => summaryOf(user)),
    predictionPayouts:
      prediction.places &&
      predictions.prizes(prediction).map((amount, i) => ({ rank: i + 1, amount })),
    predictionMatch:
      prediction.category === GuessGameCategory.Team ? predictionMatch(world, game) : undefined,
    predictionPlayerMatches: players?.map((_, i) => playerMatch(world, game, players, i)),
    survey: {
      id: prediction.id * 10,
      questions: prediction.questions.map((question, i) =>
        questionView(world, prediction, question, i),
      ),
    },
  };
}

/** A user's entry, without its guess game. */
export function guessView(world: World, guess: Guess): UserPredictionDto {
  const { prediction, picks, award } = guess;
  const known = world.clock.now() >= prediction.end && !prediction.cancelReason;
  return {
    id: guess.id,
    predictionId: prediction.id,
    sportsId: prediction.sportsId,
    entryFee: prediction.fee,
    user: summaryOf(guess.user),
    entryQuantity: guess.quantity,
    numberOfEntries: guess.quantity,
    correctAnswer: known ? world.predictions.correctCount(guess) : undefined,
    ranking: guess.rank,
    rewardStatus: { id: world.predictions.rewardStatus(guess) },
    rewardAmount: award,
    awardedPoint: award,
    rewardType: rewardTypes[prediction.reward],
    userSurvey: {
      userQuestions: picks.map((pick, i) => ({
        questionId: questionId(prediction, i),
        userAnswer: [{ answerId: answerId(prediction, i, pick) }],
      })),
    },
  };
}

export function guessGameView(world: World, prediction: Prediction, user?: User): GuessGameDto {
  const own = prediction.guesses.filter(guess => guess.user === user);
  return {
    prediction: predictionView(world, prediction),
    userEntryQuantity: own.reduce((sum, { quantity }) => sum + quantity, 0),
    userPredictions: own.map(guess => guessView(world, guess)),
  };
}
