import { PointEventType } from '@/foundation/codes/commerce';
import { ContestRewardType } from '@/foundation/codes/contests';
import {
  GuessGameCategory,
  GuessGamePayoutSetting,
  GuessGameRewardStatus,
  GuessGameStatus,
} from '@/foundation/codes/guessGames';
import { DAY, MINUTE } from '../core/clock';
import { Codes, found, Problem } from '../core/problem';
import { Random } from '../core/random';
import type { User } from './accounts';
import type { Answer, Guess, Prediction, PredictionPlan } from './guessGame';
import { planPredictions } from './predictionMaker';
import { sharePrizes, splitPool, toReward } from './prizes';
import { Refunding, Spending } from './wallet';
import type { World } from './world';

const FIRST_PREDICTION = 3001;
const GUESSES_PER_PREDICTION = 1000;
const FIRST_GUESS = 800_000_001;
const CLOSING_TIME = 5 * MINUTE;
const CALCULATING_TIME = 5 * MINUTE;
const SETTLING_TIME = 10 * MINUTE;
/** The operator's contribution to every pool. */
const BASE_POOL = 200;

export class Predictions {
  private readonly predictions = new Map<number, Prediction>();
  private readonly guesses = new Map<number, Guess>();
  private readonly crowds = new Map<number, Guess[]>();
  private nextGuess = FIRST_GUESS;

  constructor(private readonly world: World) {}

  get all(): Prediction[] {
    return [...this.predictions.values()];
  }

  find(id: number): Prediction {
    return found(this.predictions.get(id), '竞猜不存在');
  }

  findGuess(id: number): Guess {
    const prediction =
      id < FIRST_GUESS && this.predictions.get(Math.floor(id / GUESSES_PER_PREDICTION));
    const own = prediction
      ? this.field(prediction).find(guess => guess.id === id)
      : this.guesses.get(id);
    return found(own, '竞猜记录不存在');
  }

  of(user: User): Guess[] {
    return [...this.guesses.values()].filter(guess => guess.user === user);
  }

  openDay(sportsId: number, day: number): void {
    const { season, seed } = this.world;
    for (const [session, games] of season.on(sportsId, day).sessions.entries()) {
      const random = new Random(seed, 'predictions', sportsId, day, session);
      for (const plan of planPredictions(season, games, random)) this.open(plan);
    }
  }

  open(plan: PredictionPlan): Prediction {
    const id = FIRST_PREDICTION + this.predictions.size;
    const start = Math.min(...plan.games.map(game => game.start));
    const end = Math.max(...plan.games.map(game => game.end));
    const prediction: Prediction = { ...plan, id, start, end, payday: end, guesses: [] };
    this.predictions.set(id, prediction);
    this.world.agenda.at(end, time => {
      const reason = this.reasonToCancel(prediction);
      if (reason) this.cancel(prediction, reason, time);
    });
    this.payAt(prediction, end + SETTLING_TIME);
    return prediction;
  }

  /** Without all of its games and players a guess game is canceled and refunded. */
  reasonToCancel({ games, players }: PredictionPlan): string | undefined {
    if (games.some(game => game.calledOff)) return '比赛延期';
    if (!players) return undefined;
    const { lines } = this.world.season.box(games[0], games[0].end);
    return players.every(({ id }) => lines.get(id)?.played) ? undefined : '球员没有上场';
  }

  /** Sets or postpones the payout. */
  payAt(prediction: Prediction, payday: number): void {
    prediction.payday = payday;
    this.world.agenda.at(payday, time => {
      if (prediction.payday === payday) this.settle(prediction, time);
    });
  }

  /** When the guess game gets its next status. */
  nextMoment({ start, end, payday, cancelReason }: Prediction, now: number): number | undefined {
    const moments = [start - CLOSING_TIME, start, end, end + CALCULATING_TIME, payday];
    return cancelReason ? undefined : moments.find(time => time > now);
  }

  status({ start, end, payday, cancelReason }: Prediction, now: number): number {
    if (cancelReason) return GuessGameStatus.Cancel;
    if (now < start - CLOSING_TIME) return GuessGameStatus.Open;
    if (now < start) return GuessGameStatus.ClosedForEntry;
    if (now < end) return GuessGameStatus.Started;
    if (now < end + CALCULATING_TIME) return GuessGameStatus.Calculating;
    return now < payday ? GuessGameStatus.Rewarding : GuessGameStatus.RewardEnd;
  }

  /** All entries, the real users' first. Simulated users join gradually until the start. */
  field(prediction: Prediction): Guess[] {
    const now = Math.min(this.world.clock.now(), prediction.start);
    const passed = Math.min(Math.max(1 - (prediction.start - now) / (2 * DAY), 0), 1);
    const count = Math.ceil(prediction.crowd * (0.4 + passed * 0.6));
    return [...prediction.guesses, ...this.crowdOf(prediction).slice(0, count)];
  }

  entriesOf(prediction: Prediction): number {
    return this.field(prediction).reduce((sum, { quantity }) => sum + quantity, 0);
  }

  pool(prediction: Prediction): number {
    return Math.round(BASE_POOL + this.entriesOf(prediction) * prediction.fee * 0.9);
  }

  /** A combination's prizes, by rank. */
  prizes(prediction: Prediction): number[] {
    return splitPool(this.pool(prediction), prediction.places ?? []);
  }

  /** What one entry on an answer would win now. */
  rewardFor(prediction: Prediction, question: number, answer: number): number {
    const { payout, fee, fixedReward = 0 } = prediction;
    if (payout === GuessGamePayoutSetting.Fixed) return fixedReward;
    if (payout === GuessGamePayoutSetting.WithOdds) {
      return toReward(fee * (prediction.questions[question].answers[answer].odds ?? 1));
    }
    const right = this.field(prediction).filter(({ picks }) => picks[question] === answer);
    const entries = right.reduce((sum, { quantity }) => sum + quantity, 0);
    return toReward(this.pool(prediction) / Math.max(entries, 1));
  }

  /** A first entry, or more entries on the same answers. */
  enter(user: User, prediction: Prediction, picks: number[], quantity: number): Guess {
    const known = prediction.guesses.find(guess => guess.user === user);
    if (known?.picks.some((pick, i) => pick !== picks[i])) throw changed('您已经做出了选择');
    return this.raise(user, prediction, known, picks, quantity);
  }

  addEntries(guess: Guess, quantity: number): Guess {
    return this.raise(guess.user, guess.prediction, guess, guess.picks, quantity);
  }

  changePicks(guess: Guess, picks: number[]): void {
    this.checkOpen(guess.prediction);
    guess.picks = picks;
  }

  private raise(
    user: User,
    prediction: Prediction,
    known: Guess | undefined,
    picks: number[],
    quantity: number,
  ): Guess {
    this.checkOpen(prediction);
    if ((known?.quantity ?? 0) + quantity > prediction.most) throw changed('加注已达上限');
    const time = this.world.clock.now();
    const { fee, feeTypes } = prediction;
    const payment = this.world.wallet.pay(
      user,
      fee * quantity,
      feeTypes,
      Spending.prediction,
      time,
    );
    if (known) {
      known.quantity += quantity;
      known.payments.push(payment);
      return known;
    }
    return this.add({ prediction, user, picks, quantity, payments: [payment], time });
  }

  add(guess: Omit<Guess, 'id'>): Guess {
    const added = { ...guess, id: this.nextGuess++ };
    guess.prediction.guesses.push(added);
    this.guesses.set(added.id, added);
    return added;
  }

  private checkOpen(prediction: Prediction): void {
    if (this.status(prediction, this.world.clock.now()) !== GuessGameStatus.Open) {
      throw changed('竞猜已截止');
    }
  }

  cancel(prediction: Prediction, reason: string, time = this.world.clock.now()): void {
    if (prediction.cancelReason || time >= prediction.payday) return;
    prediction.cancelReason = reason;
    for (const { user, payments } of prediction.guesses) {
      for (const payment of payments) {
        this.world.wallet.refund(user, payment, Refunding.prediction, time);
      }
    }
  }

  correctCount({ prediction, picks }: Guess): number {
    return prediction.questions.filter((question, i) => question.result() === picks[i]).length;
  }

  rewardStatus(guess: Guess): GuessGameRewardStatus {
    const now = this.world.clock.now();
    if (guess.prediction.cancelReason) return GuessGameRewardStatus.Canceled;
    if (now < guess.prediction.start) return GuessGameRewardStatus.Upcoming;
    if (guess.award === undefined) {
      const isRewarding = this.status(guess.prediction, now) === GuessGameStatus.Rewarding;
      return isRewarding && this.correctCount(guess) > guess.picks.length / 2
        ? GuessGameRewardStatus.CompletedPendingPayout
        : GuessGameRewardStatus.RewardCalculating;
    }
    return guess.award > 0
      ? GuessGameRewardStatus.CompletedWinReward
      : GuessGameRewardStatus.CompletedNoReward;
  }

  private settle(prediction: Prediction, time: number): void {
    // Without real entries there is nothing to pay or rank.
    if (prediction.cancelReason || prediction.guesses.length === 0) return;
    const field = this.field(prediction);
    if (prediction.category === GuessGameCategory.Combi) this.rankCombination(prediction, field);
    else {
      const right = prediction.questions[0].result();
      const reward = this.rewardFor(prediction, 0, right);
      for (const guess of field)
        guess.award = guess.picks[0] === right ? toReward(reward * guess.quantity) : 0;
    }
    const inCoins = prediction.reward === ContestRewardType.GoldCoin;
    const event = inCoins ? PointEventType.PredictionWinner : PointEventType.PredictionWinnerPoint;
    for (const { user, award = 0 } of prediction.guesses) {
      this.world.wallet.change(user, inCoins ? 'coins' : 'tickets', award, event, time);
      if (inCoins) user.newWins += award;
    }
  }

  /** Ranks by right answers. A user takes a place for each of their entries. */
  private rankCombination(prediction: Prediction, field: Guess[]): void {
    const ranked = field
      .map(guess => ({ guess, score: this.correctCount(guess) }))
      .sort((a, b) => b.score - a.score);
    const scores = ranked.flatMap(({ guess, score }) => Array<number>(guess.quantity).fill(score));
    const shares = sharePrizes(scores, this.prizes(prediction));
    for (const { guess, score } of ranked) {
      const place = scores.indexOf(score);
      guess.rank = place + 1;
      guess.award = toReward(shares[place] * guess.quantity);
    }
  }

  private crowdOf(prediction: Prediction): Guess[] {
    let crowd = this.crowds.get(prediction.id);
    if (!crowd) {
      const random = new Random(this.world.seed, 'guesses', prediction.id);
      const users = random.shuffle(this.world.accounts.invented);
      crowd = Array.from({ length: prediction.crowd }, (_, i) => ({
        id: prediction.id * GUESSES_PER_PREDICTION + i,
        prediction,
        user: users[i],
        picks: prediction.questions.map(({ answers }) => draw(answers, random)),
        quantity: random.integer(1, Math.min(3, prediction.most)),
        payments: [],
        time: prediction.start - random.integer(10, 2000) * MINUTE,
      }));
      this.crowds.set(prediction.id, crowd);
    }
    return crowd;
  }
}

const changed = (message: string) => new Problem(400, message, Codes.GuessGameChanged);

function draw(answers: Answer[], random: Random): number {
  const chosen = random.next() * answers.reduce((sum, { weight }) => sum + weight, 0);
  let passed = 0;
  for (const [index, { weight }] of answers.entries()) {
    passed += weight;
    if (chosen < passed) return index;
  }
  return 0;
}
