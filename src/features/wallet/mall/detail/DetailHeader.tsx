import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT, PurchasableItemType, width } from '@/foundation/constants';
import { RedPocketItemTypes } from '@/foundation/helpers';
import type { Navigator } from '@/platform/navigation';
import { NavBar } from '@/shell/navigation/navBars';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { colors } from '@/ui/kit/theme';
import { artworkOf, kindOf, type MallItem } from '../itemKinds';
import { mallColors, PICTURE_RATIO } from '../look';
import { ItemPicture } from '../parts/ItemPicture';
import { RemotePicture } from '../parts/RemotePicture';

const festiveStage = require('@/assets/mall/mall-bg.png');
const plainStage = require('@/assets/mall/mall-bg-simple-oval.png');

/**
 * The item's picture on a backdrop, with the back arrow. A game skin's picture fills the header.
 */
export function DetailHeader({ item, navigator }: { item: MallItem; navigator: Navigator }) {
  const kind = kindOf(item);
  const uri = item.descriptionPageIconUrl || item.iconUrl;
  const isPoster = kind === PurchasableItemType.KogSkin && Boolean(uri);
  const stage = RedPocketItemTypes.has(kind) ? festiveStage : plainStage;
  useLayoutEffect(() => {
    if (isPoster) navigator.setStyle({ statusBarTextColorScheme: 'light' });
  }, [isPoster, navigator]);

  return (
    <ImageBackground
      source={isPoster ? { uri } : stage}
      style={[styles.header, isPoster && styles.poster]}
    >
      {artworkOf(item) ? <ItemPicture item={item} width={160} /> : null}
      {artworkOf(item) || isPoster ? null : <RemotePicture uri={uri} style={styles.remote} />}
      <NavBar
        navigator={navigator}
        backButtonColor={isPoster ? colors.dark.text : colors.light.text}
        style={styles.bar}
      />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  header: {
    width,
    height: (width * 430) / 750 + GENERAL_STATUS_BAR_HEIGHT,
    paddingTop: GENERAL_STATUS_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: mallColors.box,
  },
  // A dark background keeps the white arrow visible until the picture has loaded.
  poster: { backgroundColor: colors.dark.card },
  remote: { width: 220, height: 220 * PICTURE_RATIO },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'transparent' },
});
