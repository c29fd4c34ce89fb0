import { Image } from 'expo-image';
import { useState } from 'react';
import {
  type ImageStyle,
  PixelRatio,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { height, IsAndroid, width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { SystemSpinner } from '@/ui/kit/feedback/SystemSpinner';
import { isPictureUrl, pictureSource } from '@/ui/kit/pictures/pictureSource';
import { colors, text } from '@/ui/kit/theme';
import type { ScreenProps } from '../navigation/routes';
import { whileShown } from './whileShown';

type Props = ScreenProps<'Modal.LightBox'> & { style?: StyleProp<ImageStyle> };

/**
 * The largest ratio of height to width. Android fails to load a picture that is drawn taller than
 * the GPU's largest texture, which is 8192 pixels on some phones.
 */
const TALLEST = IsAndroid ? 8192 / PixelRatio.getPixelSizeForLayoutSize(width) : 20;

const ratioOf = (w = 0, h = 0) => (w > 0 && h > 0 ? Math.min(h / w, TALLEST) : undefined);

/** Shows one picture at the window's full width. A picture taller than the window scrolls. */
export function LightBox({ url, imgWidth, imgHeight, onCloseHandler, style, navigator }: Props) {
  const [ownRatio, setOwnRatio] = useState<number>();
  const [hasFailed, setHasFailed] = useState(!isPictureUrl(url));
  const [isLoading, setIsLoading] = useState(true);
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
          <View
            style={[styles.picture, { height: ownRatio ? width * ownRatio : frameHeight }, style]}
          >
            {/* On Android, React Native's own Image halves what is taller than 2048 pixels. */}
            <Image
              source={pictureSource(url)}
              contentFit="contain"
              style={StyleSheet.absoluteFill}
              // A phone loads it again when this changes the frame, and Android then reports a
              // slightly different size. If that load fails, the first one stays.
              onLoad={({ source }) =>
                setOwnRatio(ratio => ratio ?? ratioOf(source.width, source.height))
              }
              onLoadEnd={() => setIsLoading(false)}
              onError={() => setHasFailed(isLoading)}
            />
            {isLoading ? <SystemSpinner size="small" /> : null}
          </View>
        )}
      </Touchable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: height, justifyContent: 'center' },
  frame: { width, justifyContent: 'center' },
  picture: { width, alignItems: 'center', justifyContent: 'center' },
  error: { ...text.body, color: colors.dark.quiet, textAlign: 'center' },
});
