import { Animated, StyleSheet, Text, View } from 'react-native';
import { useFade } from '../hooks/useFade';
import { colors, fonts, radius } from '../theme';
import { ws } from '../units';

type Props = { text: unknown; isVisible: boolean };

/** A short message in the middle of a screen. Touches pass through it. */
export function Toast({ text, isVisible }: Props) {
  const fade = useFade(isVisible);
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.layer]}
      pointerEvents="none"
      aria-hidden={!isVisible}
    >
      <Animated.View role="alert" accessibilityLiveRegion="polite" style={[styles.box, fade]}>
        <Text style={styles.text}>{isText(text) ? String(text) : '系统错误'}</Text>
      </Animated.View>
    </View>
  );
}

const isText = (value: unknown) => typeof value === 'string' || value instanceof String;

const styles = StyleSheet.create({
  layer: {
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ws(80),
  },
  box: {
    backgroundColor: colors.toast,
    borderRadius: radius.l,
    paddingHorizontal: 15,
    paddingVertical: 10,
    overflow: 'hidden',
  },
  text: { ...fonts.regular, fontSize: 14, lineHeight: 16, color: colors.dark.text },
});
