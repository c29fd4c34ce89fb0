import { ContestRewardType, EntryFeeType } from '@/foundation/codes/contests';
import {
  GuessGameCategory as Category,
  GuessGamePayoutSetting as Payout,
} from '@/foundation/codes/guessGames';
import type { Random } from '../core/random';
import type { PredictionPlan, Question } from './guessGame';
import { duel, margin, parity, titleOf, total, winner } from './guessQuestions';
import type { Player, Team } from './players';
import type { Game, Season } from './season';

const best = ({ players }: Team) => players.reduce((a, b) => (b.level > a.level ? b : a));

/** Plans one evening's guess games: one of each kind, and more combinations on a big evening. */
export function planPredictions(season: Season, games: Game[], random: Random): PredictionPlan[] {
  const [first, second = first] = games.filter(game => !game.calledOff);
  if (!first) return [];
  const { sportsId } = first;
  const usual = {
    sportsId,
    fee: 10,
    feeTypes: [EntryFeeType.Ticket],
    reward: ContestRewardType.GoldCoin,
    most: 10,
    crowd: random.integer(30, 260),
  };
  const players: [Player, Player] = [best(first.home), best(first.away)];
  const plans: PredictionPlan[] = [
    {
      ...usual,
      title: titleOf(first),
      category: Category.Team,
      payout: Payout.DynamicByUserEntry,
      games: [first],
      questions: [winner(season, first)],
    },
    {
      ...usual,
      title: `${titleOf(second)} 分差竞猜`,
      category: Category.Custom,
      payout: Payout.DynamicByUserEntry,
      games: [second],
      questions: [margin(season, second, 5)],
      most: 5,
    },
    {
      ...usual,
      title: `${titleOf(second)} 赔率竞猜`,
      category: Category.Custom,
      payout: Payout.WithOdds,
      games: [second],
      fee: 20,
      questions: [withOdds(total(season, second), random, second)],
    },
    {
      ...usual,
      title: '球星对决',
      category: Category.Player,
      payout: Payout.Fixed,
      fixedReward: 9,
      fee: 5,
      reward: ContestRewardType.Ticket,
      games: [first],
      players,
      questions: [duel(season, first, players)],
    },
    {
      ...usual,
      title: `${titleOf(first)} 分差赔率`,
      category: Category.Custom,
      payout: Payout.WithOdds,
      games: [first],
      most: 5,
      questions: [withOdds(margin(season, first), random, first)],
    },
  ];
  const combination = {
    ...usual,
    category: Category.Combi,
    payout: Payout.DynamicByUserEntry,
    fee: 5,
    most: 3,
    crowd: 40,
    places: [50, 30, 20],
  };
  const ask = (game: Game) => [winner, total, parity, margin].map(about => about(season, game));
  if (games.length >= 3) {
    plans.push(
      {
        ...combination,
        title: '今夜全猜中',
        games: games.slice(0, 5),
        questions: [...games.slice(0, 4).map(game => winner(season, game)), total(season, first)],
      },
      {
        ...combination,
        title: '十二题大满贯',
        games: games.slice(0, 3),
        questions: games.slice(0, 3).flatMap(ask),
      },
    );
  }
  plans.push({
    ...combination,
    title: `${titleOf(first)} 三连猜`,
    games: [first],
    questions: ask(first).slice(0, 3),
  });
  return plans;
}

function withOdds(question: Question, random: Random, game: Game): Question {
  const drawOdds = () => random.integer(75, 130) * question.answers.length;
  return {
    ...question,
    // The app shows the teams under the question, so the text needn't name them.
    text: question.text.replace(`${titleOf(game)}，`, ''),
    sides: [game.home, game.away],
    answers: question.answers.map(answer => ({ ...answer, odds: drawOdds() / 100 })),
  };
}
