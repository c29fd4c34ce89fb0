import type { ReactNode } from 'react';
import { View } from 'react-native';
import { pressBackArrow, useIsInBackSeries } from './backSeries';

type Props = { onBack: () => void; children: (onPress: () => void) => ReactNode };

/**
 * Lets a series of presses on back arrows count once. The arrow is reported as disabled meanwhile,
 * but still receives the presses, since each of them prolongs the series.
 */
export function BackArrowGuard({ onBack, children }: Props) {
  return <View aria-disabled={useIsInBackSeries()}>{children(() => pressBackArrow(onBack))}</View>;
}
