import { useEffect, useState } from 'react';

type Loading<Code> = { code?: Code; hasFailed: boolean; retry: () => void };

/** Runs a lazy import once `isWanted` is true. After a failure it waits for `retry`. */
export function useLoaded<Code>(
  load: () => Promise<Code | undefined>,
  isWanted: boolean,
  known?: Code,
): Loading<Code> {
  // Wrapped, because `useState` would call a component as an initialiser.
  const [code, setCode] = useState(() => known);
  const [hasFailed, setHasFailed] = useState(false);
  const isDue = isWanted && !code && !hasFailed;
  useEffect(() => {
    if (!isDue) return;
    let isCurrent = true;
    load().then(
      found => isCurrent && setCode(() => found),
      () => isCurrent && setHasFailed(true),
    );
    return () => {
      isCurrent = false;
    };
  }, [load, isDue]);
  return { code, hasFailed, retry: () => setHasFailed(false) };
}
