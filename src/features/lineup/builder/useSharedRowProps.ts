import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { SharedRowProps } from './PlayerListRow';

/** Memoises the props that all rows share, so that `renderItem` stays stable. */
export function useSharedRowProps(props: SharedRowProps): SharedRowProps {
  const { type, selectIcon, hideIcon, contestStatus, hidePosition, hideSalary, sportsId } = props;
  const { maxPrice, gamesMap, attachGamesMap } = props;
  const next = {
    type,
    selectIcon,
    hideIcon,
    contestStatus,
    hidePosition,
    hideSalary,
    sportsId,
    maxPrice,
    gamesMap,
    attachGamesMap,
  };
  const [current, setCurrent] = useState(next);
  if (shallowEqual(current, next)) return current;
  setCurrent(next);
  return next;
}
