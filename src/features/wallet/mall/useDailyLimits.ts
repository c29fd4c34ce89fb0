import { useState } from 'react';
import { useStore } from 'react-redux';
import { type RootState, selectRedDotFlags } from '@/service/selectors';

/** The daily redemption limits at mount. They are undefined until the metadata has loaded. */
export function useDailyLimits() {
  const store = useStore<RootState>();
  const [limits] = useState(() => selectRedDotFlags(store.getState()).withdrawLimits ?? {});
  return limits;
}
