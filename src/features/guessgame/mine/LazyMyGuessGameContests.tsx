import { type ComponentType, useEffect, useState } from 'react';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import type { MyGuessGameContestsProps as Props } from './MyGuessGameContests';
// biome-ignore lint/style/noRestrictedImports: This index holds only loaders and bundles no screen.
import { myGuessGameScreensIndex } from './myGuessGameScreensIndex';

let Loaded: ComponentType<Props> | undefined;

/**
 * Loads `MyGuessGameContests` on first render, so that it stays out of the tab mounted at start.
 */
export function LazyMyGuessGameContests(props: Props) {
  const [status, setStatus] = useState<'fetching' | 'success' | 'failure'>('fetching');
  useEffect(() => {
    if (Loaded || status !== 'fetching') return;
    myGuessGameScreensIndex.MyGuessGameContests().then(
      component => {
        Loaded = component;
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
