import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type RefreshControlProps, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { onMousePull } from '@/platform/browser/mouseDrag';
import { Touchable } from '../buttons/Touchable';
import { Spinner } from '../feedback/Spinner';
import { useStableCallback } from '../hooks/useStableCallback';
import { colors, space, text } from '../theme';

type Props = RefreshControlProps & { children?: ReactNode };
type Touch = { nativeEvent: { touches: ArrayLike<{ pageY: number }> } };

const PULL_THRESHOLD = 50;

/**
 * Pull to refresh for browsers, which have none. The list is rendered as its child. It follows
 * touch and mouse drags, and has a button for keyboard users that appears on focus.
 */
export function Refresh(props: Props) {
  const {
    refreshing,
    onRefresh,
    enabled = true,
    tintColor = 'grey',
    titleColor = colors.black,
  } = props;
  const { title = '加载中...', children } = props;
  const box = useRef<View>(null);
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  const [isFocused, setIsFocused] = useState(false);

  const getBox = useStableCallback(() => box.current as unknown as Element | null);
  const heightAt = (distance: number) =>
    enabled && !refreshing ? Math.max(0, Math.min(PULL_THRESHOLD, distance / 2)) : 0;
  const move = useStableCallback((distance: number) => setPulled(heightAt(distance)));
  const end = useStableCallback((distance: number) => {
    if (heightAt(distance) >= PULL_THRESHOLD) onRefresh?.();
    setPulled(0);
  });
  useEffect(() => {
    const element = getBox();
    return element ? onMousePull(element, { move, end }) : undefined;
  }, [getBox, move, end]);

  const touchStarts = ({ nativeEvent }: Touch) => {
    const isAtTop = !getBox()?.lastElementChild?.scrollTop;
    start.current = isAtTop ? nativeEvent.touches[0].pageY : undefined;
  };
  const touchMoves = ({ nativeEvent }: Touch) => {
    if (start.current !== undefined) move(nativeEvent.touches[0].pageY - start.current);
  };
  const touchEnds = () => {
    end(2 * pulled);
    start.current = undefined;
  };

  const height = refreshing ? PULL_THRESHOLD : pulled;
  return (
    <View
      ref={box}
      style={styles.box}
      onTouchStart={touchStarts}
      onTouchMove={touchMoves}
      onTouchEnd={touchEnds}
      onTouchCancel={touchEnds}
    >
      {enabled && onRefresh ? (
        <Touchable
          style={[styles.button, isFocused && styles.focused]}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onPress={onRefresh}
        >
          <Text style={[text.small, { color: colors.onAction }]}>刷新</Text>
        </Touchable>
      ) : null}
      {height > 0 ? (
        <View style={[styles.strip, { height }]}>
          <Spinner size={18} color={tintColor as string} />
          <Text style={[text.small, { color: titleColor }]}>{title}</Text>
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, flexShrink: 1 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    // The list may be wider than the window.
    maxWidth: width,
    overflow: 'hidden',
  },
  button: {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    alignSelf: 'center',
    padding: space.s,
    opacity: 0,
    pointerEvents: 'none',
    backgroundColor: colors.action,
  },
  focused: { opacity: 1 },
});
