import { Image, StyleSheet } from 'react-native';
import type { ForumImageRef } from '@/foundation/records';
import type { LightBoxPicture } from '@/shell/modals/useLightBox';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { pictureSource } from '@/ui/kit/pictures/pictureSource';
import { icons } from '@/ui/kit/registries/icons';
import { colors, radius } from '@/ui/kit/theme';

export type ImageAlign = 'stretch' | 'center' | 'flex-end' | 'flex-start';

type Picture = ForumImageRef & { url: string; width: number; height: number };

const isLength = (value?: number) => Number.isFinite(value) && Number(value) > 0;

/** A picture needs a size, so that the layout can reserve its space while it loads. */
export const isRenderable = (picture?: ForumImageRef): picture is Picture =>
  Boolean(picture?.url) && isLength(picture?.width) && isLength(picture?.height);

/** The largest ratio of height to width. The size comes from the author, and may be false. */
const TALLEST = 20;

type Props = {
  picture: Picture;
  align: ImageAlign;
  widthMax: number;
  onPress?: (picture: LightBoxPicture) => void;
};

/** Shows the small version if `onPress` can open the full-size one, else the full-size one. */
export function ContentPicture({ picture, align, widthMax, onPress }: Props) {
  const { highResolution } = picture;
  const shown = !onPress && isRenderable(highResolution) ? highResolution : picture;
  const full = highResolution?.url ? highResolution : picture;
  const isStillOfAnimation = onPress && !picture.isMultiFrame && highResolution?.isMultiFrame;

  const width = align === 'stretch' ? widthMax : Math.min(shown.width, widthMax);
  const size = { width, height: width * Math.min(shown.height / shown.width, TALLEST) };
  const open = () =>
    onPress?.({ url: full.url ?? picture.url, imgWidth: full.width, imgHeight: full.height });
  return (
    <Touchable
      aria-label={isStillOfAnimation ? '播放动图' : '查看图片'}
      disabled={!onPress}
      onPress={open}
      style={[styles.frame, size, { alignSelf: align === 'stretch' ? 'center' : align }]}
    >
      <Image source={pictureSource(shown.url)} resizeMode="contain" style={size} />
      {isStillOfAnimation ? <Image source={icons.Community.playVideo} style={styles.play} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 10,
    borderRadius: radius.s,
    overflow: 'hidden',
    backgroundColor: colors.light.ground,
  },
  play: { position: 'absolute', width: 44, height: 44 },
});
