import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { IsAndroid, ProfileId } from '@/foundation/constants';
import { getPointMallProfile } from '@/service/endpoints/mall';
import { selectIsReviewVersion } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';
import { buildPayOptions, PayMethod, type PayOption, type TicketPackage } from './payOptions';
import { useAppleProducts } from './useAppleProducts';

const profileIds = IsAndroid
  ? { usual: ProfileId.Android, inReview: ProfileId.InReviewAndroid }
  : { usual: ProfileId.IOS, inReview: ProfileId.InReviewIOS };

type Selection = { options: PayOption[]; method?: PayMethod; item?: TicketPackage };

/** The payment methods and packages on offer, and which of them are selected. */
export function useRechargeOffer() {
  const isInReview = useSelector(selectIsReviewVersion);
  const profile = useRequest(getPointMallProfile, {
    pointMallProfileId: isInReview ? profileIds.inReview : profileIds.usual,
    disableLoadingMask: true,
  });
  const items = profile.data?.sections?.[0]?.items;
  const options = useMemo(() => buildPayOptions(items ?? []), [items]);

  // A new list of packages starts at its first method and that method's first package.
  const [picked, setPicked] = useState<Selection>();
  const selection: Selection =
    picked?.options === options
      ? picked
      : { options, method: options[0]?.method, item: options[0]?.packages[0] };

  const packagesOf = (wanted?: PayMethod) =>
    options.find(({ method }) => method === wanted)?.packages;
  const isApple = selection.method === PayMethod.APPLE;
  const apple = useAppleProducts(items, packagesOf(PayMethod.APPLE), isApple);
  const { status, reload } = isApple ? apple : profile;
  const packages = isApple ? apple.packages : (packagesOf(selection.method) ?? []);

  return {
    status,
    reload,
    packages,
    methods: options.map(({ method }) => method),
    selectedMethod: selection.method,
    /** It stays selected through a change of method, and may then be missing from `packages`. */
    selectedItem: selection.item,
    selectMethod: (method: PayMethod) => setPicked({ ...selection, method }),
    selectItem: (item: TicketPackage) => setPicked({ ...selection, item }),
  };
}

export type RechargeOffer = ReturnType<typeof useRechargeOffer>;
