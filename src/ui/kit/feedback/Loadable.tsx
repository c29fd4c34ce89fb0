import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NoData, NoDataTheme } from './NoData';
import { RetryView } from './RetryView';
import { Spinner } from './Spinner';

type Props = {
  /** The request's status; undefined before it is sent. */
  status?: 'fetching' | 'refreshing' | 'success' | 'failure';
  /** While true the children stay, also during a refresh and after a failed one. */
  hasData: boolean;
  onRetry: () => void;
  /** The text or view to show for an empty response. */
  empty: string | ReactNode;
  ground?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A page's four states: loading, failed, empty and filled. */
export function Loadable({ status, hasData, onRetry, empty, ground = 'dark', ...rest }: Props) {
  if (hasData) return rest.children;
  if (status === 'failure')
    return <RetryView ground={ground} onRetry={onRetry} style={rest.style} />;
  if (status === 'success') {
    if (typeof empty !== 'string') return empty;
    const theme = ground === 'dark' ? NoDataTheme.Dark : NoDataTheme.Light;
    return <NoData theme={theme} text={empty} style={rest.style} />;
  }
  return (
    <View style={[styles.waiting, rest.style]}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
