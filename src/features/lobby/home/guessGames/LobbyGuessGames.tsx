import { type ComponentType, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getSportsGroup, isCustomGuessGameWithOdds } from '@/foundation/helpers';
import type { PredictionDto } from '@/foundation/records';
import { useIsOnTop } from '@/platform/navigation';
import { type RootState, selectCategoryPinnedInfo } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import type { GuessGameSectionProps } from './GuessGameSection';

/** The section is below the fold, so its code and images load after the rest of the lobby. */
const START_DELAY_MS = 800;

const selectPinned = (state: RootState) =>
  selectCategoryPinnedInfo(state).GUESSGAME?.pinnedPredictions;

/** Lazy-loads the guess-game section at the end of the lobby and handles its navigation. */
export function LobbyGuessGames({ jump }: { jump: Jump }) {
  const isOnTop = useIsOnTop();
  const predictions = useSelector(selectPinned);
  const [Section, setSection] = useState<ComponentType<GuessGameSectionProps>>();
  useEffect(() => {
    if (Section || !isOnTop) return;
    const load = () =>
      import('./GuessGameSection').then(
        ({ GuessGameSection }) => setSection(() => GuessGameSection),
        // If the chunk fails to load, the effect retries when the lobby next appears.
        () => {},
      );
    const timer = setTimeout(load, START_DELAY_MS);
    return () => clearTimeout(timer);
  }, [Section, isOnTop]);

  const onPressGuessGame = useStableCallback((prediction: PredictionDto) => {
    const { id: predictionId = 0, title } = prediction;
    if (isCustomGuessGameWithOdds(prediction)) {
      const initialSportsGroup = getSportsGroup(prediction);
      jump('Lobby.GuessGameList', { initialTabIdx: 1, initialSportsGroup });
    } else jump('Lobby.GuessGameInfo', { title, predictionId });
  });
  const onPressShowAllGuessGames = useStableCallback(() => jump('Lobby.GuessGameList'));

  if (!Section) return null;
  return (
    <Section
      predictions={predictions}
      onPress={onPressGuessGame}
      showAllOnPress={onPressShowAllGuessGames}
    />
  );
}
