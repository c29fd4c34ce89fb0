import type { ReactNode } from 'react';
import { GuessGameCategory } from '@/foundation/codes/guessGames';
import {
  getSimplifiedName,
  isCustomGuessGame,
  isCustomGuessGameWithOdds,
} from '@/foundation/helpers';
import type { PredictionDto } from '@/foundation/records';
import { firstQuestionOf, textOf } from '../rules';
import { DumbPlayer } from './DumbPlayer';
import { type OnSelectPlayer, PlayerProfile } from './PlayerProfile';
import type { SideLook } from './side';
import { teamLogoAndAlias } from './teamLogoAndAlias';

export type MatchUp = Omit<SideLook, 'overlay'> & {
  prediction?: PredictionDto;
  /** Shows names and texts unshortened. */
  full?: boolean;
  hideCustomPhoto?: boolean;
  onSelectPlayer?: OnSelectPlayer;
};

type Pieces = [left?: ReactNode, right?: ReactNode, delimiter?: string];

/** The sides of a guess game: two, a single one for a plain question, or none. */
export function getPredictionMatchUp(matchUp: MatchUp): Pieces {
  const { prediction, full, hideCustomPhoto, onSelectPlayer, ...look } = matchUp;
  const { predictionMatch: match, predictionPlayerMatches: players = [] } = prediction ?? {};
  const question = firstQuestionOf(prediction);
  const cut = (name = '', units = look.horizontal ? 18 : 50) =>
    full ? name : getSimplifiedName(name, units);

  if (match) {
    const team = (side: 'home' | 'away') =>
      teamLogoAndAlias({
        ...look,
        teamAlias: match[`${side}TeamAlias`],
        teamAliasZhCn: match[`${side}TeamAliasZhCn`],
        photoUrl: match[`${side}TeamPhotoUrl`],
        photoDarkUrl: match[`${side}TeamPhotoUrlDark`],
      });
    return [team('home'), team('away')];
  }
  if (players.length >= 2) {
    const player = (at: number) => (
      <PlayerProfile {...look} {...{ full, onSelectPlayer }} playerMatch={players[at]} />
    );
    return [player(0), player(1)];
  }
  if (isCustomGuessGameWithOdds(prediction)) {
    const picture = (photoUrl?: string, caption?: string, nameAhead?: boolean) =>
      teamLogoAndAlias({ ...look, photoUrl, teamAlias: cut(caption, 8), nameAhead });
    return [
      picture(question?.photoUrl, question?.photoCaption),
      picture(question?.photo2Url, question?.photo2Caption, look.horizontal),
      question?.photoDelimiter,
    ];
  }
  const plain = (name?: string, photoUrl?: string) => (
    <DumbPlayer {...look} {...{ hideCustomPhoto, photoUrl }} name={cut(name)} />
  );
  if (isCustomGuessGame(prediction)) return [plain(textOf(question), question?.photoUrl)];
  return prediction?.category === GuessGameCategory.Combi ? [plain(prediction.title)] : [];
}
