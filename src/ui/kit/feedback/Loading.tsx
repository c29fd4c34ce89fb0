import { Animated, type ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import { IsAndroid } from '@/foundation/constants';
import { useLingering } from '@/platform/useLingering';
import { selectLoadingMaskIsVisible } from '@/service/selectors';
import { FADE_MS, useFade } from '../hooks/useFade';
import { colors } from '../theme';
import { Spinner } from './Spinner';

/** Callers read `size` to centre the mask. */
export const LoadingOptions = {
  index: 0,
  size: IsAndroid ? 36 : 40,
  color: colors.accent,
  isVisible: true,
  type: IsAndroid ? 'Circle' : 'Arc',
};

/**
 * The spinner over a screen while requests run. The mask never takes a touch and has no size beyond
 * its spinner: the caller places it. The spinner is unmounted once the mask has faded out, because
 * a transparent animation still keeps the main thread busy.
 */
export function Loading({ style, children: _never, ...rest }: ViewProps) {
  const isVisible = useSelector(selectLoadingMaskIsVisible) === true;
  const fade = useFade(isVisible);
  const hasSpinner = useLingering(isVisible, FADE_MS);
  return (
    <Animated.View
      {...rest}
      pointerEvents="none"
      aria-hidden={!isVisible}
      style={[style, fade, { zIndex: isVisible ? 100 : 0 }]}
    >
      {hasSpinner ? <Spinner size={LoadingOptions.size} color={LoadingOptions.color} /> : null}
    </Animated.View>
  );
}
