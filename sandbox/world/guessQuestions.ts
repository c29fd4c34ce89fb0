/** The questions that guess games ask about a game, each with a function for its right answer. */
import { isBasketball, isFootball } from '../data/leagues';
import type { Question } from './guessGame';
import type { Player, Team } from './players';
import type { Game, Season } from './season';

const nameOf = (team: Team) => team.aliasZhCn ?? team.alias;
export const titleOf = ({ home, away }: Game) => `${nameOf(home)} vs ${nameOf(away)}`;

const choices = (...texts: string[]) => texts.map((text, i) => ({ text, weight: 1 / (i + 1.5) }));

/** Which side wins; football may end in a draw. */
export function winner(season: Season, game: Game): Question {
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

export function total(season: Season, game: Game): Question {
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

/** With more than three answers the app shows them in another layout. */
export function margin(season: Season, game: Game, answerCount: 4 | 5 = 4): Question {
  const steps = (isBasketball(game.sportsId) ? [5, 10, 15, 20] : [0, 1, 2, 3]).slice(
    0,
    answerCount - 1,
  );
  const texts = steps.map((limit, i) => {
    const least = i === 0 ? 0 : steps[i - 1] + 1;
    if (least === limit) return `相差${limit}`;
    return i === 0 ? `${limit}以内` : `${least}到${limit}`;
  });
  return {
    text: `${titleOf(game)}，最终分差是多少？`,
    answers: choices(...texts, `超过${steps.at(-1)}`),
    result: () => {
      const { home, away } = season.box(game, game.end);
      const step = steps.findIndex(limit => Math.abs(home - away) <= limit);
      return step < 0 ? steps.length : step;
    },
  };
}

export function parity(season: Season, game: Game): Question {
  return {
    text: `${titleOf(game)}，${totalName(game.sportsId)}是单数还是双数？`,
    answers: choices('双数', '单数'),
    result: () => {
      const { home, away } = season.box(game, game.end);
      return (home + away) % 2;
    },
  };
}

export function duel(season: Season, game: Game, players: [Player, Player]): Question {
  return {
    text: '谁的范特西评分更高？',
    answers: choices(...players.map(({ name }) => name.lastNameZhCn)).map((answer, i) => ({
      ...answer,
      player: players[i],
    })),
    result: () => {
      const { lines } = season.box(game, game.end);
      const [one, two] = players.map(({ id }) => lines.get(id)?.points ?? 0);
      return one >= two ? 0 : 1;
    },
  };
}
