import type { StyleProp, ViewStyle } from 'react-native';
import type { PreparedItem } from './createCarouselItems';

export type CarouselProps = {
  items: PreparedItem[];
  sliderWidth: number;
  sliderHeight: number;
  itemWidth: number;
  itemHeight: number;
  style?: StyleProp<ViewStyle>;
  /** What slides look like while they aren't in the middle. */
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
  /** Nobody is looking: the row stands still. */
  isPaused?: boolean;
  onItemPress?: (item: PreparedItem) => void;
};
