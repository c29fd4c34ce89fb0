import dayjs from 'dayjs';
import { useCallback, useRef, useState } from 'react';
import type { Navigator } from '@/platform/navigation/types';
import { handleScreenDidAppear, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { Jump } from '@/shell/navigation/routes';
import { LobbyScoreBoard } from '../scoreboard/ScoreBoardStrip';

const getFetchKey = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** The strip of games. They are fetched anew at each appearance, but not twice within a second. */
export function LobbyGames({ jump, navigator }: { jump: Jump; navigator: Navigator }) {
  const [fetchKey, setFetchKey] = useState(getFetchKey);
  const hasAppeared = useRef(false);
  useNavigatorEvent(navigator, event =>
    handleScreenDidAppear(event, () => {
      // The first time the games are on their way already.
      if (hasAppeared.current) setFetchKey(getFetchKey());
      hasAppeared.current = true;
    }),
  );
  const onGamePress = useCallback(
    (sportsId: number) => jump('News.SportsSchedule', { initialSportsId: sportsId }),
    [jump],
  );
  return <LobbyScoreBoard fetchKey={fetchKey} onPress={onGamePress} />;
}
