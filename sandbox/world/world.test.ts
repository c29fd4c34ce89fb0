import { ContestType } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { DAY } from '../core/clock';
import type { User } from './accounts';
import { people } from './seeds';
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
