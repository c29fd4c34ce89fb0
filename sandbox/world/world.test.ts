import { ContestType } from '@/foundation/codes/contests';
import { GuessGamePayoutSetting } from '@/foundation/codes/guessGames';
import { SportsIdMap } from '@/foundation/codes/sports';
import { DAY } from '../core/clock';
import type { User } from './accounts';
import { people } from './seeds';
import { fitsPlace, type Subject, salaryOf } from './slates';
import { World } from './world';

const world = new World(1, 'demo');
world.catchUp();
const now = world.clock.now();
const demo = world.accounts.byPhone(people.demo) as User;

test.each([
  { name: 'opponents', type: ContestType.HeadToHead, prizes: [50, 50] },
  { name: 'a celebrity and a challenger', type: ContestType.CelebrityRoom, prizes: [55, 45] },
])('$name with equal lineups share the prize', ({ type, prizes }) => {
  const [slate] = world.slates.on(SportsIdMap.NBA, -1);
  const contest = world.contests.open(
    slate,
    {
      type,
      fee: 0,
      places: 2,
      prize: 100,
      shares: { kind: 'places', percent: [100] },
      crowd: 0.5,
      celebrity: type === ContestType.CelebrityRoom,
    },
    slate.start - DAY,
  );
  const [{ picks }] = world.standings.of(contest, now);
  world.entries.add(demo, contest, world.lineups.save(demo.id, slate, picks), {});
  expect(world.standings.of(contest, now).map(({ prize }) => prize)).toEqual(prizes);
});

test('guess games pay each entry the same, to one decimal and within their pool', () => {
  const { Fixed, WithOdds } = GuessGamePayoutSetting;
  const settled = world.predictions.of(demo).filter(({ award }) => award !== undefined);
  for (const { prediction } of settled) {
    const field = world.predictions.field(prediction);
    const perEntry = new Map<unknown, number>();
    let paid = 0;
    for (const guess of field) {
      const { award = 0, quantity, rank = guess.picks[0] } = guess;
      expect(award).toBe(Number(award.toFixed(1)));
      expect(award / quantity).toBeCloseTo(perEntry.get(rank) ?? award / quantity);
      perEntry.set(rank, award / quantity);
      paid += award;
    }
    if (![Fixed, WithOdds].includes(prediction.payout)) {
      expect(paid).toBeLessThan(world.predictions.pool(prediction) + 0.001);
    }
  }
});

test('a guess game is canceled exactly if a match was postponed or its player is out', () => {
  const over = world.predictions.all.filter(({ end }) => end < now);
  const canceled = over.filter(({ cancelReason }) => cancelReason);
  const incomplete = over.filter(
    ({ games, players }) =>
      games.some(game => game.calledOff) || players?.some(({ injury }) => injury?.status === 'Out'),
  );
  const idsOf = (list: typeof over) => list.map(({ id }) => id);
  expect(idsOf(canceled)).toEqual(idsOf(incomplete));
  expect(canceled.flatMap(({ guesses }) => guesses)).not.toEqual([]);
});

test("the lottery's best lineup fits the salary cap, and no other player would improve it", () => {
  for (const lotto of world.lottos.all.filter(({ slate }) => slate.end < now).slice(0, 5)) {
    const { slate } = lotto;
    const { lineupPositions, salaryCap = 0 } = slate.template;
    const best = world.lottos.bestOf(lotto);
    expect(salaryOf(best)).toBeLessThanOrEqual(salaryCap);
    const pointsOf = (subject: Subject) => world.slates.pointsOf(slate, subject, now);
    for (const { id, sportsPosition } of lineupPositions) {
      const own = best.get(id) as Subject;
      const better = world.slates
        .pool(slate)
        .filter(subject => fitsPlace(sportsPosition, subject) && pointsOf(subject) > pointsOf(own))
        .filter(subject => ![...best.values()].includes(subject))
        .filter(subject => salaryOf(new Map(best).set(id, subject)) <= salaryCap);
      expect(better).toEqual([]);
    }
  }
});
