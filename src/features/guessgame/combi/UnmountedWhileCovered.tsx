import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import { useIsCovered } from '@/platform/navigation';
import { FadeIn } from '@/ui/kit/appearing/FadeIn';
import { FADE_MS } from '@/ui/kit/hooks/useFade';

/**
 * On Android, unmounts its children while another screen covers them, to free a pager's views. The
 * parent must keep the page index.
 */
export function UnmountedWhileCovered({ children }: { children: ReactNode }) {
  if (useIsCovered() && IsAndroid) return null;
  return (
    <FadeIn duration={FADE_MS} style={styles.fill}>
      {children}
    </FadeIn>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
