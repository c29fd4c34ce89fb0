/*
 * Exports the gallery group for guessing games: cards, a list, the prize pool, settled answers and
 * the panel for raising an entry. Predictions come from the feature's own sample helpers and are
 * reused across widgets. The elements are collected in a record by title, which the group then
 * turns into samples with a common light ground.
 */
import type { ReactNode } from 'react';
import {
  EntryQuantityFloat,
  GuessGameAnswers,
  GuessGameCard,
  GuessGameListView,
  renderTotalPrizePool,
} from '@/features/guessgame/guessGameWidgetsIndex';
import { aPrediction, entered, WITH_ODDS } from '@/features/guessgame/samples';
import { type Group, Sample } from '../Sample';
import { nothing } from '../samples';

const LONG = '这是一道很长很长的题目，长到一行和两行都放不下，只好在末尾省略掉一部分文字';
const longAnswers = ['主队净胜十分以上', '客队净胜十分以上', '加时', '其它'];
const odds = aPrediction(WITH_ODDS, longAnswers, LONG);

const player = (customName: string, gameStatistic: object) => ({
  sportsType: 21,
  player: { customName, position: 'MID' },
  statistic: { gameStatistic: { ...gameStatistic } },
});
/**
 * The second player has no entry under 3's neighbour 1, while the first has both, so the settled
 * rows must cope with statistics missing on one side.
 */
const duel = aPrediction({
  predictionPlayerMatches: [
    player('Aurora', { 1: { kills: 4, fantasyPoints: 21.5 }, 3: { kills: 1, fantasyPoints: 4 } }),
    player('Nightfall', { 3: { kills: 7, fantasyPoints: 30 } }),
  ],
});
/**
 * Spread into both settled samples, so rows and cards show the same chosen answer, entry count and
 * reward.
 */
const result = { selectedAnswerId: 1, finalResult: { entryTimes: 2, rewardAmount: 24.7 } };

/**
 * The keys become the titles, and samples appear in the order written here. A purely numeric title
 * would break that, since JavaScript lists integer-like keys first. `pool` holds the result of a
 * function called at load time, not a component.
 */
const shown: Record<string, ReactNode> = {
  'a long question, entered': (
    <GuessGameCard guessGame={entered(aPrediction({}, undefined, LONG), 1, 2)} />
  ),
  'a card without data': <GuessGameCard guessGame={{ prediction: {} }} />,
  'odds, entered': <GuessGameCard guessGame={entered(odds, 1, 2)} onSharePress={nothing} />,
  'odds, at the limit': <GuessGameCard guessGame={entered(odds, 2, 3)} />,
  list: <GuessGameListView guessGames={[{ prediction: aPrediction({ entryFee: 0 }) }]} />,
  pool: renderTotalPrizePool(odds),
  'settled rows': <GuessGameAnswers lockedAnswer prediction={duel} {...result} />,
  'settled cards': (
    <GuessGameAnswers lockedAnswer isMultiAnswerMode prediction={odds} {...result} />
  ),
  raise: (
    <EntryQuantityFloat
      {...{ entryQuantity: 2, currentEntries: 1, max: 5, prize: 12.35, rewardType: 1 }}
      entryFee={10}
      entryFeeType={2}
      onChange={nothing}
      onSubmitHandler={nothing}
    />
  ),
};

export const guessGames: Group = {
  name: 'guessGames',
  samples: Object.entries(shown).map(([title, widget]) => [
    title,
    <Sample key="" ground="light">
      {widget}
    </Sample>,
  ]),
};
