import { useContext } from 'react';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { OnScreenContext } from '../hooks/onScreen';

/** The platform's own indicator. It stops in a covered screen. */
export const SystemSpinner = (props: Pick<ActivityIndicatorProps, 'size' | 'color'>) => (
  <ActivityIndicator {...props} animating={useContext(OnScreenContext)} />
);
