import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { DOUBLE_TAP_MS } from '@/platform/navigation';

/**
 * Ignores touches just after mounting, so that a double tap can't press the dialog that it opened.
 */
export function TouchShield({ children, ...props }: ViewProps) {
  const [isBlocking, setIsBlocking] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsBlocking(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View {...props} pointerEvents={isBlocking ? 'none' : 'auto'}>
      {children}
      {/* In browsers, "box-none" further down would let touches through again. */}
      {isBlocking ? <View style={styles.cover} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, pointerEvents: 'auto' },
});
