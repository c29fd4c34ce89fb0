/*
 * Wraps a spinner or the children in one `FadeIn` that stays mounted when `fetching` changes. The
 * fade therefore runs for whichever comes first, and content that replaces the spinner later does
 * not fade in again.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import { Spinner } from '../feedback/Spinner';
import { SystemSpinner } from '../feedback/SystemSpinner';
import { colors } from '../theme';
import { FadeIn } from './FadeIn';

type Props = {
  fetching?: boolean;
  children?: ReactNode;
  spinnerSize?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
};

/** Shows a spinner while `fetching`, otherwise its children. */
export const AsyncComponent = memo(function AsyncComponent(props: Props) {
  const { fetching, children, spinnerSize = 'large', style } = props;
  return (
    <FadeIn duration={500} style={[styles.box, style]}>
      {fetching ? <Waiting size={spinnerSize} /> : children}
    </FadeIn>
  );
});

/**
 * Android's spinner takes the size by name; elsewhere the name becomes a number, 25 or 40.
 */
const Waiting = ({ size }: { size: 'small' | 'large' }) =>
  IsAndroid ? (
    <SystemSpinner size={size} color={colors.accent} />
  ) : (
    <Spinner size={size === 'small' ? 25 : 40} />
  );

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent' },
});
