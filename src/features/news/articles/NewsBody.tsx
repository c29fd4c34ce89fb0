import { Platform, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Gradients } from '@/ui/icons/gradients';
import { fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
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
  <View style={isFolded && styles.folded}>
    <View style={styles.unbounded}>
      <Text
        selectable
        style={[styles.text, !isLatinText(content) && styles.spaced]}
        onLayout={event => onMeasure(event.nativeEvent.layout.height > FOLDED_HEIGHT)}
      >
        {content}
      </Text>
    </View>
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
  folded: { maxHeight: FOLDED_HEIGHT, overflow: 'hidden' },
  // Without "scroll" Yoga would clamp the measured text to the folded box's height.
  unbounded: { overflow: Platform.OS === 'web' ? 'visible' : 'scroll' },
  text: {
    ...fonts.regular,
    fontSize: onPhone(12, 14),
    lineHeight: onPhone(18, 22),
    color: palette.secondary,
  },
  spaced: { letterSpacing: 1.1 },
  fade: { position: 'absolute', left: 0, top: FOLDED_HEIGHT - FADE_HEIGHT, pointerEvents: 'none' },
});
