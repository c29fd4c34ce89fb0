import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { type RootState, selectRedDotFlags } from '@/service/selectors';
import { type RedDotFlags, syncRedDotFlags } from '@/service/state/commonUI';

type Flag = 'showOnTab' | 'hasNewFriendRequest' | 'hasNewContestInvite';

/** Changes the community's red-dot flags. It reads the store when called, so it is safe in callbacks. */
export function useCommunityFlags() {
  const store = useStore<RootState>();
  return useMemo(() => {
    const read = () => selectRedDotFlags(store.getState());
    const write = (community: RedDotFlags['community']) =>
      void store.dispatch(syncRedDotFlags({ ...read(), community }));
    return {
      clearFlag(flag: Flag) {
        const { [flag]: isSet, ...others } = read().community ?? {};
        if (isSet) write(others);
      },
      setRequestCount: (friendRequestCount: number) =>
        write({ ...read().community, friendRequestCount }),
    };
  }, [store]);
}
