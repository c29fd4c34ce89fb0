import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';

const SERIES_MS = 1000;

type Props = { onBack: () => void; children: (onPress: () => void) => ReactNode };

/**
 * Lets a series of presses on one screen's back arrow count once. The arrow is reported as disabled
 * meanwhile, but still receives the presses, since each of them prolongs the series by a second.
 * `ReturnShield` keeps a double tap from reaching the next screen's arrow.
 */
export function BackArrowGuard({ onBack, children }: Props) {
  const seriesEnd = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isInSeries, setIsInSeries] = useState(false);
  const press = () => {
    const isRepeat = seriesEnd.current !== undefined;
    clearTimeout(seriesEnd.current);
    seriesEnd.current = setTimeout(() => {
      seriesEnd.current = undefined;
      setIsInSeries(false);
    }, SERIES_MS);
    setIsInSeries(true);
    if (!isRepeat) onBack();
  };
  return <View aria-disabled={isInSeries}>{children(press)}</View>;
}
