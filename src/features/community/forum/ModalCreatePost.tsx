/*
 * Shows a card that explains how to send in an article and copies the submission address on a
 * press. It has no state of its own and appears for as long as the parent renders it. Closing is
 * the parent's job too: with `onClosePress` both the backdrop and a corner button call it, and
 * without it neither is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IsSmallPhone, width } from '@/foundation/constants';
import { buildSettings } from '@/platform/buildSettings';
import { articleIcon } from '@/ui/icons/posts';
import { Button } from '@/ui/kit/buttons/Button';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { useCopy } from '@/ui/kit/hooks/useCopy';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts, radius, space, text, touchSlop } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

/** Invites users to send in articles by e-mail. It fills its parent view. */
export function ModalCreatePost({ onClosePress }: { onClosePress?: () => void }) {
  const copy = useCopy();
  // Shown and copied from the same constant, so the two can't differ.
  const address = buildSettings.SUBMISSION_ADDRESS;
  // Order matters: the card comes after the backdrop to lie on top of it, and `box-none` lets
  // presses on the card's empty areas through to the backdrop. The circle follows the panel so
  // that it covers the panel's upper edge.
  return (
    <View style={styles.layer}>
      {onClosePress ? <Backdrop hasCloseButton onPress={onClosePress} /> : null}
      <View style={styles.card} pointerEvents="box-none">
        <View style={styles.panel}>
          <Text style={styles.title}>写点文章就能拿免费点券</Text>
          <Text style={styles.note}>发帖功能暂未开放</Text>
          <Text style={styles.note}>投稿邮箱</Text>
          <Text style={styles.address}>{address}</Text>
          <View style={styles.buttonRow}>
            <Button
              style={styles.button}
              textStyle={styles.buttonText}
              onPress={() => copy(address)}
            >
              点击复制邮箱地址
            </Button>
          </View>
        </View>
        <View style={styles.circle}>{articleIcon(41, 43)}</View>
        {onClosePress ? (
          <Touchable
            aria-label="关闭"
            hitSlop={touchSlop(CLOSE)}
            style={styles.close}
            onPress={onClosePress}
          >
            <Icon name="times" size={14} color={colors.dark.text} />
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Half of this is used twice: as the card's top padding, so the panel starts at the circle's
 * middle, and as the panel's own, so the title starts below the circle.
 */
const CIRCLE = ws(200);
/**
 * Sizes the button and feeds `touchSlop`, so the touch area follows the drawn size.
 */
const CLOSE = 30;
/**
 * `as const` keeps the literal types; as plain strings the values wouldn't fit the style types
 * when spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: colors.veil },
  card: { width: width - 40, paddingTop: CIRCLE / 2 },
  circle: {
    ...centred,
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: radius.round,
    backgroundColor: colors.light.card,
  },
  close: {
    ...centred,
    position: 'absolute',
    top: 0,
    right: 0,
    width: CLOSE,
    height: CLOSE,
    borderRadius: radius.round,
    borderWidth: 1,
    borderColor: colors.dark.text,
  },
  panel: {
    alignItems: 'center',
    gap: space.m,
    padding: 20,
    paddingTop: CIRCLE / 2,
    borderRadius: radius.l,
    backgroundColor: colors.light.card,
  },
  title: {
    ...fonts.semibold,
    fontSize: IsSmallPhone ? 20 : 22,
    textAlign: 'center',
    color: colors.light.text,
  },
  note: { ...text.body, color: colors.light.quiet },
  address: {
    ...fonts.semibold,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: 18,
    overflow: 'hidden',
    color: colors.light.text,
    backgroundColor: colors.accent,
  },
  buttonRow: { flexDirection: 'row', alignSelf: 'stretch', marginTop: space.s },
  button: { marginHorizontal: 0 },
  buttonText: { ...fonts.semibold, fontSize: 16 },
});
