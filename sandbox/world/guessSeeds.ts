import { HOUR } from '../core/clock';
import type { Random } from '../core/random';
import type { User } from './accounts';
import { Spending } from './wallet';
import type { World } from './world';

/** What the demo account has guessed: games won, lost and called off, and lottery periods. */
export function seedGuesses(world: World, user: User, random: Random): void {
  guessSome(world, user, random, world.clock.now());
  playLotto(world, user, random);
}

/** Guess games of yesterday, one of them called off, and some that are still open. */
function guessSome(world: World, user: User, random: Random, now: number) {
  const kinds = (test: (start: number, end: number) => boolean, count: number) =>
    world.predictions.all.filter(({ start, end }) => test(start, end)).slice(0, count);
  const past = kinds((_, end) => end < now, 6);
  const live = kinds((start, end) => start < now && end > now, 2);
  const open = kinds(start => start > now + HOUR, 3);
  for (const prediction of [...past, ...live, ...open]) {
    const quantity = random.whole(1, 2);
    const time = Math.min(prediction.start - 3 * HOUR, now - HOUR);
    const { fee, feeTypes, questions } = prediction;
    const payment = world.wallet.pay(user, fee * quantity, feeTypes, Spending.prediction, time);
    const picks = questions.map(({ answers }) => random.whole(0, answers.length - 1));
    world.predictions.add({ prediction, user, picks, quantity, payments: [payment], time });
  }
  if (past[0]) world.predictions.cancel(past[0], '比赛延期', past[0].start);
}

/** Two periods of the lottery, the earlier one with the right lineup. */
function playLotto({ lottos, lineups, slates, clock }: World, user: User, random: Random) {
  const past = lottos.all.filter(({ slate }) => slate.end < clock.now() - 2 * HOUR);
  for (const [i, lotto] of past.slice(0, 2).entries()) {
    lotto.users.add(user);
    lineups.save(user.id, lotto.slate, slates.randomPicks(lotto.slate, random));
    if (i === 1) lineups.save(user.id, lotto.slate, lottos.bestOf(lotto));
  }
}
