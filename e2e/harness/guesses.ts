import { GuessGameCategory, GuessGamePayoutSetting } from '@/foundation/codes/guessGames';
import type { GuessGameDto, PredictionDto } from '@/foundation/records';
import { people } from '../../sandbox/world/seeds';
import { playerOf } from './entries';
import type { OpenedApp } from './openApp';
import { openLink, words } from './steps';
import { readBalance } from './users';

export const GUESSES = '/fantasy/api/v0/userPredictions';

export const TEAM_GAME = { category: GuessGameCategory.Team };
export const ODDS_GAME = { payoutSetting: GuessGamePayoutSetting.WithOdds };

type App = Pick<OpenedApp, 'sandbox' | 'control' | 'page' | 'url'>;

/** The next open guess game of a kind and sports group that the demo account hasn't entered. */
export async function findGuessGame(app: App, wanted: Partial<PredictionDto>, sportsGroup = 1) {
  const player = await playerOf(app.sandbox.url);
  const path = `/v0/predictions/joinable?sportsGroups=${sportsGroup}`;
  const prediction = (await player.call<GuessGameDto[]>('GET', path)).find(
    game =>
      !game.userEntryQuantity &&
      Object.entries(wanted).every(([key, value]) => Object(game.prediction)[key] === value),
  )?.prediction;
  if (!prediction) throw new Error(`No open guess game is like ${JSON.stringify(wanted)}`);
  return { ...prediction, id: prediction.id ?? 0, entryFee: prediction.entryFee ?? 0 };
}

export async function openGuessGame(app: App, { id }: PredictionDto) {
  await openLink(app, `lobby/guessgameinfo?predictionId=${id}`);
  await words(app.page, '累计奖池').waitFor();
}

/** A user's balance and number of entries in a guess game, according to the services. */
export async function readGuessBooks(app: App, { id }: PredictionDto, phone: string = people.demo) {
  const { url } = app.sandbox;

  const game = await (await playerOf(url, phone)).call<GuessGameDto>('GET', `/v0/prediction/${id}`);
  return {
    balance: await readBalance(app, phone),
    entries: game.userEntryQuantity ?? 0,
  };
}
