import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { width } from '@/foundation/constants';
import { useIsOnTop } from '@/platform/navigation';
import { selectCarousel, selectIsReviewVersion } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { ws } from '@/ui/kit/units';
import { createCarouselItems, type PreparedItem } from './createCarouselItems';
import { HomeCarousel } from './HomeCarousel';

/** The configured banners. Autoplay pauses while another screen is on top. */
export function LobbyBanners({ jump }: { jump: Jump }) {
  const signInFirst = useSignInGate();
  const isOnTop = useIsOnTop();
  const isReviewVersion = useSelector(selectIsReviewVersion);
  const banners = useSelector(selectCarousel)?.lobby;
  const items = useMemo(
    () => createCarouselItems(Array.isArray(banners) ? banners : [], isReviewVersion),
    [banners, isReviewVersion],
  );
  const onItemPress = useStableCallback((item: PreparedItem) =>
    item.onPressHandler?.({ jump, signInFirst }),
  );

  if (!items.length) return null;
  return (
    <HomeCarousel
      sliderWidth={width}
      sliderHeight={ws(300)}
      itemWidth={ws(566)}
      itemHeight={ws(300)}
      inactiveSlideScale={0.85}
      inactiveSlideOpacity={0.3}
      items={items}
      isPaused={!isOnTop}
      onItemPress={onItemPress}
    />
  );
}
