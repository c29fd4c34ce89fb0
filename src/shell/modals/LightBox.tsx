import { useState } from 'react';
import { type ImageStyle, ScrollView, type StyleProp, StyleSheet, Text } from 'react-native';
import { height, width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { NetworkImage } from '@/ui/kit/pictures/NetworkImage';
import { colors, text } from '@/ui/kit/theme';
import type { ScreenProps } from '../navigation/routes';
import { whileShown } from './whileShown';

type Props = ScreenProps<'Modal.LightBox'> & { style?: StyleProp<ImageStyle> };

const ratioOf = (w = 0, h = 0) => (w > 0 && h > 0 ? h / w : undefined);

/** Shows one picture at the window's full width. A picture taller than the window scrolls. */
export function LightBox({ url, imgWidth, imgHeight, onCloseHandler, style, navigator }: Props) {
  const [ownRatio, setOwnRatio] = useState<number>();
  const [hasFailed, setHasFailed] = useState(false);
  const close = whileShown('Modal.LightBox', onCloseHandler ?? navigator.dismissModal);
  const isTall = (ownRatio ?? 0) * width > height;
  // The caller may not know the size; the frame is then square until the picture has loaded.
  const frameHeight = width * (ratioOf(imgWidth, imgHeight) ?? ownRatio ?? 1);
  return (
    <ScrollView contentContainerStyle={styles.content} bounces={isTall}>
      {isTall ? null : <Backdrop hasCloseButton onPress={close} />}
      <Touchable
        aria-label="关闭图片"
        style={[styles.frame, { height: frameHeight }]}
        onPress={close}
      >
        {hasFailed ? (
          <Text style={styles.error}>图片加载失败，点击关闭</Text>
        ) : (
          <NetworkImage
            onError={() => setHasFailed(true)}
            url={url}
            targetWidth={width}
            targetHeight={frameHeight}
            onImageGetSize={(w, h) => setOwnRatio(ratioOf(w, h))}
            showIndicator
            style={style}
          />
        )}
      </Touchable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: height, justifyContent: 'center' },
  frame: { width, justifyContent: 'center' },
  error: { ...text.body, color: colors.dark.quiet, textAlign: 'center' },
});
