import { StyleSheet, Text } from 'react-native';
import { width } from '@/foundation/constants';
import { useLightBox } from '@/shell/modals/useLightBox';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { NetworkImage } from '@/ui/kit/pictures/NetworkImage';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';

const HEIGHT = 100;

/** An emoji, or a shared picture on a card with its caption. A press opens it in full screen. */
export function MessagePicture({ url, caption }: { url: string; caption?: string }) {
  const showPicture = useLightBox();
  return (
    <Touchable
      aria-label={caption ?? '查看图片'}
      style={caption ? styles.card : undefined}
      onPress={() => showPicture({ url, imgWidth: width })}
    >
      <NetworkImage
        url={url}
        targetHeight={HEIGHT}
        showIndicator
        resizeMode="contain"
        style={styles.picture}
      />
      {caption ? (
        <Text numberOfLines={3} style={styles.caption}>
          {caption}
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    maxWidth: '100%',
    padding: space.s,
    paddingRight: space.m,
    borderRadius: radius.l,
    backgroundColor: colors.light.card,
  },
  picture: { minWidth: TOUCH_TARGET, maxWidth: 150, maxHeight: HEIGHT, borderRadius: radius.m },
  caption: { ...text.body, flexShrink: 1, color: colors.light.text },
});
