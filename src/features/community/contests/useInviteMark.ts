import { useState } from 'react';
import { useSelector } from 'react-redux';
import { type RootState, selectRedDotFlags } from '@/service/selectors';

const selectHasNewInvite = (state: RootState) =>
  selectRedDotFlags(state).community?.hasNewContestInvite === true;

/**
 * Whether the count of friend contests is marked as new: the server has reported an invitation, or
 * the count has risen. A rise from 0 doesn't count, because the first load looks the same.
 */
export function useInviteMark(count: number) {
  const hasNewInvite = useSelector(selectHasNewInvite);
  const [previous, setPrevious] = useState(count);
  const [countBeforeRise, setCountBeforeRise] = useState(0);
  if (count !== previous) {
    if (count > previous) setCountBeforeRise(previous);
    setPrevious(count);
  }
  return {
    hasInviteRedDot: hasNewInvite || (countBeforeRise > 0 && count > countBeforeRise),
    markAsSeen: () => setCountBeforeRise(0),
  };
}
