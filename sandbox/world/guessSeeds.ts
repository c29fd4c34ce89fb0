import { GuessGameCategory } from '@/foundation/codes/guessGames';
import { SportsIdMap } from '@/foundation/codes/sports';
import { DAY, HOUR } from '../core/clock';
import type { Random } from '../core/random';
import type { User } from './accounts';
import type { Prediction } from './guessGame';
import { Spending } from './wallet';
import type { World } from './world';

/** Seeds the demo account's guess games (won, lost and canceled) and lottery entries. */
export function seedGuesses(world: World, user: User, random: Random): void {
  guessSome(world, user, random, world.clock.now());
  playLotto(world, user, random);
}

const LEAGUES = [SportsIdMap.NBA, SportsIdMap.EPL, SportsIdMap.LOL];
const EARLIER_DAYS = [-3, -2];
const PAST_ENTRIES = 45;

/** Every kind of guess game in every state: settled, called off, awaiting payout, live and open. */
function guessSome(world: World, user: User, random: Random, now: number) {
  const { predictions, wallet } = world;
  for (const day of EARLIER_DAYS) for (const league of LEAGUES) predictions.openDay(league, day);
  const usual = predictions.all.filter(({ sportsId }) => LEAGUES.includes(sportsId));
  const over = usual.filter(({ payday }) => payday < now);
  const isCanceled = (prediction: Prediction) => Boolean(predictions.reasonToCancel(prediction));
  const played = over.filter(prediction => !isCanceled(prediction));
  const past = random.shuffle(played).slice(0, PAST_ENTRIES);
  const live = usual.filter(({ start, end }) => start < now && end > now).slice(0, 2);
  const later = usual.filter(({ start }) => start > now + HOUR);
  const open = [...later.slice(0, 3), ...later.filter(isCombination).slice(-1)];

  const latestFirst = past.sort((a, b) => b.start - a.start);
  const unpaid = [latestFirst[2], latestFirst.slice(5).find(isCombination)];
  // Only an esports duel has statistics game by game.
  const duel = played.filter(({ sportsId, players }) => sportsId === SportsIdMap.LOL && players);
  const chosen = [...past, ...over.filter(isCanceled), ...live, ...open, ...duel.slice(0, 1)];
  for (const prediction of new Set(chosen)) {
    const { fee, feeTypes, questions, most } = prediction;
    const quantity = prediction === open[1] ? most : random.integer(1, 2);
    const time = Math.min(prediction.start - 3 * HOUR, now - HOUR);
    const payment = wallet.pay(user, fee * quantity, feeTypes, Spending.prediction, time);
    const isUnpaid = unpaid.includes(prediction);
    const picks = questions.map(({ answers, result }) =>
      isUnpaid ? result() : random.integer(0, answers.length - 1),
    );
    predictions.add({ prediction, user, picks, quantity, payments: [payment], time });
    if (isUnpaid) predictions.payAt(prediction, now + DAY);
  }
}

const isCombination = ({ category }: Prediction) => category === GuessGameCategory.Combi;

/**
 * Enters two past lottery periods, the earlier with the winning lineup, and cancels an older one.
 */
function playLotto({ lottos, lineups, slates, clock }: World, user: User, random: Random) {
  const past = lottos.all.filter(({ slate }) => slate.end < clock.now() - 2 * HOUR);
  for (const [i, lotto] of past.slice(0, 2).entries()) {
    lotto.users.add(user);
    lineups.save(user.id, lotto.slate, slates.randomPicks(lotto.slate, random));
    if (i === 1) lineups.save(user.id, lotto.slate, lottos.bestOf(lotto));
  }
  if (past[8]) past[8].isCanceled = true;
}
