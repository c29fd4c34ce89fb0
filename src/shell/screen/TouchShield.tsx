import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { DOUBLE_TAP_MS } from '@/platform/navigation';

export { DOUBLE_TAP_MS };

/** Takes no touch at first: a hasty second tap must not answer the dialog that the first opened. */
export function TouchShield(props: ViewProps) {
  const [isShut, setIsShut] = useState(true);
  useEffect(() => {
    const opening = setTimeout(() => setIsShut(false), DOUBLE_TAP_MS);
    return () => clearTimeout(opening);
  }, []);
  return <View {...props} pointerEvents={isShut ? 'none' : 'auto'} />;
}
