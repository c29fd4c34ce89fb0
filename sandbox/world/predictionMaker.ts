import {
  GuessGameCategory as Category,
  GuessGamePayoutSetting as Payout,
} from '@/foundation/codes/account';
import { ContestRewardType, EntryFeeType } from '@/foundation/codes/contests';
import type { Random } from '../core/random';
import { isBasketball, isEsports, isFootball } from '../data/leagues';
import type { PredictionPlan, Question } from './guessGame';
import type { Player, Team } from './players';
import type { Game, Season } from './season';

const nameOf = (team: Team) => team.aliasZhCn ?? team.alias;
const titleOf = ({ home, away }: Game) => `${nameOf(home)} vs ${nameOf(away)}`;

const choices = (...texts: string[]) => texts.map((text, i) => ({ text, weight: 1 / (i + 1.5) }));

/** Which side wins; football may end in a draw. */
function winner(season: Season, game: Game): Question {
  const sides = [nameOf(game.home), nameOf(game.away)];
  return {
    text: `${titleOf(game)}，谁会获胜？`,
    answers: choices(...sides, ...(isFootball(game.sportsId) ? ['平局'] : [])).map((answer, i) => ({
      ...answer,
      team: [game.home, game.away][i],
    })),
    result: () => {
      const { home, away } = season.box(game, game.end);
      if (home === away) return 2;
      return home > away ? 0 : 1;
    },
  };
}

const totalName = (sportsId: number) =>
  isBasketball(sportsId) ? '总得分' : isFootball(sportsId) ? '总进球' : '总局数';

function total(season: Season, game: Game): Question {
  const limit = isBasketball(game.sportsId) ? 210 : 2;
  return {
    text: `${titleOf(game)}，${totalName(game.sportsId)}会超过${limit}吗？`,
    answers: choices('会', '不会'),
    result: () => {
      const { home, away } = season.box(game, game.end);
      return home + away > limit ? 0 : 1;
    },
  };
}

/** With four answers the app shows them in another layout. */
function margin(season: Season, game: Game): Question {
  const steps = isBasketball(game.sportsId) ? [5, 10, 15] : [0, 1, 2];
  const texts = [
    `${steps[0]}以内`,
    `${steps[0] + 1}到${steps[1]}`,
    `${steps[1] + 1}到${steps[2]}`,
    `超过${steps[2]}`,
  ];
  return {
    text: `${titleOf(game)}，最终分差是多少？`,
    answers: choices(...texts),
    result: () => {
      const { home, away } = season.box(game, game.end);
      const step = steps.findIndex(limit => Math.abs(home - away) <= limit);
      return step < 0 ? 3 : step;
    },
  };
}

function duel(season: Season, game: Game, players: [Player, Player]): Question {
  return {
    text: '谁的范特西评分更高？',
    answers: choices(...players.map(({ name }) => name.customName ?? name.lastNameZhCn)).map(
      (answer, i) => ({ ...answer, player: players[i] }),
    ),
    result: () => {
      const { lines } = season.box(game, game.end);
      const [one, two] = players.map(({ id }) => lines.get(id)?.points ?? 0);
      return one >= two ? 0 : 1;
    },
  };
}

const best = ({ players }: Team) => players.reduce((a, b) => (b.level > a.level ? b : a));

/** The guess games of one evening: every kind in the leagues that people guess most. */
export function planPredictions(season: Season, games: Game[], random: Random): PredictionPlan[] {
  const [first, second = first] = games.filter(game => !game.calledOff);
  if (!first) return [];
  const { sportsId } = first;
  const usual = {
    sportsId,
    fee: 10,
    feeTypes: [EntryFeeType.Coupon, EntryFeeType.Ticket],
    reward: ContestRewardType.GoldCoin,
    most: 10,
    crowd: random.whole(30, 260),
  };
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
      questions: [margin(season, second)],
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
  ];
  if (!isEsports(sportsId)) {
    const players: [Player, Player] = [best(first.home), best(first.away)];
    plans.push({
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
    });
  }
  if (games.length >= 3) {
    plans.push({
      ...usual,
      title: '今夜全猜中',
      category: Category.Combi,
      payout: Payout.DynamicByUserEntry,
      games: games.slice(0, 5),
      fee: 5,
      most: 3,
      crowd: 40,
      questions: [...games.slice(0, 4).map(game => winner(season, game)), total(season, first)],
      places: [50, 30, 20],
    });
  }
  return plans;
}

function withOdds(question: Question, random: Random, { home, away }: Game): Question {
  return {
    ...question,
    sides: [home, away],
    answers: question.answers.map(answer => ({ ...answer, odds: random.whole(150, 260) / 100 })),
  };
}
