import { useState } from 'react';
import { useStore } from 'react-redux';
import { type RootState, selectRedDotFlags } from '@/service/selectors';

/** The limits as they were when the screen opened. They are unknown until the metadata has come. */
export function useDailyLimits() {
  const store = useStore<RootState>();
  const [limits] = useState(() => selectRedDotFlags(store.getState()).withdrawLimits ?? {});
  return limits;
}
