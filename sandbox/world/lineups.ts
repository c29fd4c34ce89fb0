import { type Fields, record } from '../core/input';
import { badRequest } from '../core/problem';
import { fitsPlace, type Picks, type Slate, type Slates, type Subject, salaryOf } from './slates';

/** A saved lineup. All entries that were made with it share it. */
export type Lineup = { id: number; userId: number; slate: Slate; picks: Picks };

const FIRST_LINEUP = 50_001;

export class Lineups {
  private readonly lineups = new Map<number, Lineup>();
  private readonly lastChange = new Map<number, number>();
  private nextId = FIRST_LINEUP;
  private changes = 0;

  constructor(private readonly slates: Slates) {}

  find(id: number): Lineup | undefined {
    return this.lineups.get(id);
  }

  of(userId: number, slateId: number): Lineup[] {
    return [...this.lineups.values()].filter(
      lineup => lineup.userId === userId && lineup.slate.id === slateId,
    );
  }

  /** Increases with every change to a slate's lineups, which invalidates its cached rankings. */
  version(slate: Slate): number {
    return this.lastChange.get(slate.id) ?? 0;
  }

  /** Saves a lineup, or returns the user's existing one with the same picks. */
  save(userId: number, slate: Slate, picks: Picks): Lineup {
    const known = this.of(userId, slate.id).find(lineup => samePicks(lineup.picks, picks));
    if (known) return known;
    const lineup: Lineup = { id: this.nextId++, userId, slate, picks };
    this.lineups.set(lineup.id, lineup);
    this.touch(slate);
    return lineup;
  }

  replace(lineup: Lineup, picks: Picks): void {
    lineup.picks = picks;
    this.touch(lineup.slate);
  }

  /** Reads the picks of a request; a lineup that breaks a rule is refused. */
  read(slate: Slate, value: unknown, now: number): Picks {
    const given = record(value, 'lineupPositions');
    const picks: Picks = new Map();
    for (const place of slate.template.lineupPositions) {
      const subject = this.readPick(slate, given[place.id]);
      if (!subject) throw badRequest('阵容不完整，请选满所有位置');
      if (!fitsPlace(place.sportsPosition, subject)) throw badRequest('球员不能放在这个位置');
      if (this.slates.isLocked(slate, subject, now)) throw badRequest('已开赛的球员不能选择');
      picks.set(place.id, subject);
    }
    this.check(slate, picks);
    return picks;
  }

  /**
   * A late swap: changes some slots of a live lineup. Players whose games have started are locked.
   */
  swap(lineup: Lineup, value: unknown, now: number): Picks {
    const { slate } = lineup;
    const given = record(value, 'lineupPositions');
    const picks: Picks = new Map(lineup.picks);
    for (const place of slate.template.lineupPositions) {
      if (given[place.id] === undefined) continue;
      const subject = this.readPick(slate, given[place.id]);
      const before = picks.get(place.id);
      if (!subject) throw badRequest('没有这名球员');
      if (subject === before) continue;
      const locked = [subject, before].some(
        entry => entry && this.slates.isLocked(slate, entry, now),
      );
      if (locked) throw badRequest('已开赛的球员不能更换');
      if (!fitsPlace(place.sportsPosition, subject)) throw badRequest('球员不能放在这个位置');
      picks.set(place.id, subject);
    }
    this.check(slate, picks);
    return picks;
  }

  private readPick(slate: Slate, pick: unknown): Subject | undefined {
    const id =
      pick === undefined ? undefined : (record(pick, 'lineupPositions') as Fields).playerUniqueId;
    return typeof id === 'string' ? this.slates.pick(slate, id) : undefined;
  }

  private check({ template }: Slate, picks: Picks): void {
    if (new Set(picks.values()).size < picks.size) throw badRequest('同一名球员只能选择一次');
    if (template.salaryCap !== undefined && salaryOf(picks) > template.salaryCap) {
      throw badRequest('阵容工资超出上限');
    }
  }

  private touch(slate: Slate): void {
    this.lastChange.set(slate.id, ++this.changes);
  }
}

const samePicks = (a: Picks, b: Picks): boolean =>
  a.size === b.size && [...a].every(([place, subject]) => b.get(place) === subject);
