import dayjs from 'dayjs';
import { useCallback, useRef, useState } from 'react';
import type { Navigator } from '@/platform/navigation/types';
import { handleScreenDidAppear, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { Jump } from '@/shell/navigation/routes';
import { LobbyScoreBoard } from '../scoreboard/ScoreBoardStrip';

const getFetchKey = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** The lobby's scoreboard. It refetches whenever the screen reappears, at most once a second. */
export function LobbyGames({ jump, navigator }: { jump: Jump; navigator: Navigator }) {
  const [fetchKey, setFetchKey] = useState(getFetchKey);
  const hasAppeared = useRef(false);
  useNavigatorEvent(navigator, event =>
    handleScreenDidAppear(event, () => {
      // On the first appearance the request is already in flight.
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
