import { Agenda } from '../core/agenda';
import { Clock, DAY } from '../core/clock';
import { Stubs } from '../core/stubs';
import { rechargeActivity } from '../data/activities';
import { allLeagues } from '../data/leagues';
import { Accounts } from './accounts';
import { Contests } from './contests';
import { Entries } from './entries';
import { Form } from './form';
import { Forum } from './forum';
import { Friends } from './friends';
import { Lineups } from './lineups';
import { Lottos } from './lottos';
import { Matchmaking } from './matchmaking';
import { Messages } from './messages';
import { Orders } from './orders';
import { Predictions } from './predictions';
import { Season } from './season';
import { seedWorld } from './seeds';
import { SignIn } from './signIn';
import { Slates } from './slates';
import { Standings } from './standings';
import { Tokens } from './tokens';
import { Uploads } from './uploads';
import { Wallet } from './wallet';

export type Scene = 'demo' | 'quiet';

type Feedback = { userId?: number; feedbacks: string; contactInfo: string };

export type Activity = {
  id: number;
  activityType: number;
  name: string;
  start: number;
  end: number;
  activityRewards: { name: string; rewardAmount: number }[];
};

/** How many days ahead contests are offered. */
const DAYS_AHEAD = 2;

/** The whole state of the services. */
export class World {
  readonly clock = new Clock();
  readonly agenda = new Agenda();
  readonly stubs = new Stubs();
  readonly tokens = new Tokens();
  readonly wallet = new Wallet();
  readonly uploads = new Uploads();
  readonly signIn = new SignIn(this);
  readonly accounts: Accounts;
  readonly season: Season;
  readonly form: Form;
  readonly slates: Slates;
  readonly contests: Contests;
  readonly lineups: Lineups;
  readonly standings: Standings;
  readonly entries: Entries;
  readonly matchmaking = new Matchmaking(this);
  readonly predictions = new Predictions(this);
  readonly lottos = new Lottos(this);
  readonly orders = new Orders(this);
  readonly messages = new Messages(this);
  readonly friends = new Friends(this);
  readonly forum = new Forum(this);
  readonly feedbacks: Feedback[] = [];
  readonly hiddenNews = new Set<string>();

  /** The activities that are running. */
  activities: Activity[] = [];

  /** Changes that the control routes merge into the base configuration. */
  configChanges: object[] = [];

  private openedUntil: number;

  constructor(
    readonly seed: number,
    readonly scene: Scene,
  ) {
    const now = this.clock.now();
    const origin = Math.ceil(now / 300_000) * 300_000;
    this.accounts = new Accounts(seed, now);
    this.season = Season.of(seed, origin);
    this.form = new Form(this.season);
    this.slates = new Slates(this.season);
    this.contests = new Contests(this.slates, this.accounts, seed);
    this.lineups = new Lineups(this.slates);
    this.standings = new Standings(this.slates, this.lineups, this.accounts, seed);
    this.entries = new Entries(this);
    this.openedUntil = -2;
    this.lottos.openHistory(this.openedUntil + 1);
    this.openContests(now);
    seedWorld(this);
    if (scene === 'demo') this.activities = [rechargeActivity(now)];
  }

  /** Runs every scheduled event that is due. Called before each request is handled. */
  catchUp(): void {
    const now = this.clock.now();
    this.openContests(now);
    this.agenda.catchUp(now);
  }

  /** Opens the contests of each new day, however long the sandbox runs. */
  private openContests(now: number): void {
    const last = Math.floor((now - this.season.origin) / DAY) + DAYS_AHEAD;
    while (this.openedUntil < last) {
      this.openedUntil++;
      for (const sportsId of allLeagues) {
        for (const contest of this.contests.openDay(sportsId, this.openedUntil)) {
          this.entries.schedule(contest);
        }
        this.predictions.openDay(sportsId, this.openedUntil);
      }
      this.lottos.openDay(this.openedUntil);
    }
  }
}
