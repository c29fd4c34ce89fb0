import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

/** How soon the second of two hasty taps follows the first. */
export const DOUBLE_TAP_MS = 300;

/** Takes no touch at first: a hasty second tap must not answer the dialog that the first opened. */
export function TouchShield(props: ViewProps) {
  const [isShut, setIsShut] = useState(true);
  useEffect(() => {
    const opening = setTimeout(() => setIsShut(false), DOUBLE_TAP_MS);
    return () => clearTimeout(opening);
  }, []);
  return <View {...props} pointerEvents={isShut ? 'none' : 'auto'} />;
}
