import { Platform, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Gradients } from '@/ui/icons/gradients';
import { onPhone } from '@/ui/kit/contest/units';
import { fonts } from '@/ui/kit/theme';
import { palette } from '../palette';
import { isLatinText } from './article';

type Props = {
  content?: string;
  isFolded: boolean;
  /** Called after each layout with whether the text is too long for the folded box. */
  onMeasure: (isLong: boolean) => void;
};

const FOLDED_HEIGHT = onPhone(71, 83);
const FADE_HEIGHT = 20;

export const NewsBody = ({ content, isFolded, onMeasure }: Props) => (
  <View style={[styles.box, isFolded && styles.folded]}>
    <Text
      selectable
      style={[styles.text, !isLatinText(content) && styles.spaced]}
      onLayout={event => onMeasure(event.nativeEvent.layout.height > FOLDED_HEIGHT)}
    >
      {content}
    </Text>
    {isFolded ? (
      <View style={styles.fade}>
        {Gradients.getSvgBar({
          width,
          height: FADE_HEIGHT,
          isHorizontal: false,
          rightToLeft: true,
          stopColor: palette.card,
        })}
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  // Phones clip with either value, but under "hidden" they would measure the text no higher than the box.
  box: { overflow: Platform.OS === 'web' ? 'hidden' : 'scroll' },
  folded: { maxHeight: FOLDED_HEIGHT },
  text: {
    ...fonts.regular,
    flexShrink: 0,
    fontSize: onPhone(12, 14),
    lineHeight: onPhone(18, 22),
    color: palette.secondary,
  },
  spaced: { letterSpacing: 1.1 },
  fade: { position: 'absolute', left: 0, top: FOLDED_HEIGHT - FADE_HEIGHT, pointerEvents: 'none' },
});
