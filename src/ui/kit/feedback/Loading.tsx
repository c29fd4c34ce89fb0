import { Animated, type ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import { IsAndroid } from '@/foundation/constants';
import { selectLoadingMaskIsVisible } from '@/service/selectors';
import { useFade } from '../hooks/useFade';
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
 * The spinner over a screen while requests run. It stays mounted, never takes a touch and has no
 * size beyond its spinner: whoever draws it says where.
 */
export function Loading({ style, children: _never, ...rest }: ViewProps) {
  const isVisible = useSelector(selectLoadingMaskIsVisible) === true;
  const opacity = useFade(isVisible);
  return (
    <Animated.View
      {...rest}
      pointerEvents="none"
      aria-hidden={!isVisible}
      style={[style, { opacity, zIndex: isVisible ? 100 : 0 }]}
    >
      <Spinner size={LoadingOptions.size} color={LoadingOptions.color} />
    </Animated.View>
  );
}
