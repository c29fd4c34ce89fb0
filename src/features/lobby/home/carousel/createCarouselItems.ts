import type { CarouselBanner } from '@/foundation/records';
import type { Jump, RouteName } from '@/shell/navigation/routes';

/** The lobby's functions that a banner's press handler needs. */
type PressContext = { jump: Jump; signInFirst: (action: () => void) => void };

export type PreparedItem = {
  imageUrl?: string;
  title?: string;
  /** Undefined for a banner without a target. */
  onPressHandler?: (context: PressContext) => void;
};

function getPressHandler({ appRoute, externalLink, title }: CarouselBanner) {
  if (appRoute) {
    return ({ jump, signInFirst }: PressContext) => {
      const open = () => jump(appRoute.route as RouteName, appRoute.param as never);
      if (appRoute.requireLogin) signInFirst(open);
      else open();
    };
  }
  const source = externalLink?.url;
  if (!source) return undefined;
  return ({ jump }: PressContext) => jump('Community.WebViewContainer', { source, title });
}

/** Turns the media host's banner config into carousel items. */
export const createCarouselItems = (
  banners: readonly (CarouselBanner | null | undefined)[],
  isReviewVersion: boolean,
): PreparedItem[] =>
  banners
    .filter(banner => banner != null)
    .filter(banner => !(isReviewVersion && banner.hiddenInReviewVersion))
    .map(banner => ({
      imageUrl: banner.imageUrl,
      title: banner.title,
      onPressHandler: getPressHandler(banner),
    }));
