import { useEffect, useState } from 'react';

/** Follows `isTrue`, but turns false only after a delay of `ms`. */
export function useLingering(isTrue: boolean, ms: number): boolean {
  const [lingers, setLingers] = useState(isTrue);
  useEffect(() => {
    if (isTrue) return setLingers(true);
    const end = setTimeout(() => setLingers(false), ms);
    return () => clearTimeout(end);
  }, [isTrue, ms]);
  return isTrue || lingers;
}
