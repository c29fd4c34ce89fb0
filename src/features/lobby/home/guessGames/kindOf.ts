import { GuessGameCategory } from '@/foundation/codes/guessGames';
import { isCustomGuessGame, isCustomGuessGameWithOdds } from '@/foundation/helpers';
import type { PredictionDto } from '@/foundation/records';

export type Kind = 'combination' | 'custom' | 'odds' | 'match';

export function kindOf(prediction: PredictionDto): Kind {
  if (prediction.category === GuessGameCategory.Combi) return 'combination';
  if (isCustomGuessGame(prediction)) return 'custom';
  return isCustomGuessGameWithOdds(prediction) ? 'odds' : 'match';
}
