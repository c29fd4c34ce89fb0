import type { StyleProp, ViewStyle } from 'react-native';
import { PurchasableItems } from '@/ui/kit/forms/PurchasableItems';
import { artworkOf, type MallItem } from '../itemKinds';
import { PICTURE_RATIO } from '../look';

type Props = { item: MallItem; width: number; style?: StyleProp<ViewStyle> };

/** Our own picture of an item, with its face value. */
export function ItemPicture({ item, width, style }: Props) {
  const artwork = artworkOf(item);
  return (
    <PurchasableItems
      backgroundImage={artwork?.source}
      num={item.amount}
      showUnit={artwork?.hasUnit}
      tintColor={artwork?.badgeColor}
      style={[{ width, height: width * PICTURE_RATIO }, style]}
    />
  );
}
