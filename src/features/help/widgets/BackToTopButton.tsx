/*
 * Draws the round button that floats over a help page and reports presses to its owner, which does
 * the scrolling.
 */
import { Image, StyleSheet } from 'react-native';
import { BOTTOM_INSET } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { radius } from '@/ui/kit/theme';

export const BackToTopButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable aria-label="回到顶部" style={styles.button} onPress={onPress}>
    <Image source={require('@/assets/backtotop.png')} resizeMode="contain" style={styles.arrow} />
  </Touchable>
);

/**
 * The absolute position takes the button out of the layout, so showing or hiding it moves nothing
 * else. `BOTTOM_INSET` is added to the margin of 10.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 10,
    bottom: 10 + BOTTOM_INSET,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.l,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  arrow: { width: 30, height: 30 },
});
