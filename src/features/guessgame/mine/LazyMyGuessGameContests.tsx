import { type ComponentType, useEffect, useState } from 'react';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import type { MyGuessGameContestsProps as Props } from './MyGuessGameContests';

let Loaded: ComponentType<Props> | undefined;

/** Fetches the pages' code when they first show: their tab is mounted at the app's start. */
export function LazyMyGuessGameContests(props: Props) {
  const [status, setStatus] = useState<'fetching' | 'success' | 'failure'>('fetching');
  useEffect(() => {
    if (Loaded || status !== 'fetching') return;
    import('./MyGuessGameContests').then(
      code => {
        Loaded = code.MyGuessGameContests;
        setStatus('success');
      },
      () => setStatus('failure'),
    );
  }, [status]);
  return (
    <Loadable status={status} hasData={!!Loaded} empty={null} onRetry={() => setStatus('fetching')}>
      {Loaded ? <Loaded {...props} /> : null}
    </Loadable>
  );
}
