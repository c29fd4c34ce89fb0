/*
 * Centres a round picture in a larger round view, whose background shows as a ring where the
 * border width is above zero.
 */
import { memo } from 'react';
import {
  type ColorValue,
  Image,
  type ImageProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

type Props = {
  source?: ImageProps['source'];
  styleCustom: {
    circleDiameter: number;
    circleColor?: ColorValue;
    circleBorderWidth?: number;
    resizeMode?: ImageProps['resizeMode'];
  };
  style?: StyleProp<ViewStyle>;
};

/** A picture in a coloured circle. `circleBorderWidth` widens the circle around the picture. */
export const ImageInCircle = memo(function ImageInCircle({ source, styleCustom, style }: Props) {
  const { circleDiameter: diameter, circleBorderWidth: border = 0 } = styleCustom;
  // The border lies on both sides: a diameter of 40 with a border of 3 gives a circle of 46, and
  // the picture stays at 40.
  const size = diameter + 2 * border;
  // Applied after `style`, so a caller can position the circle but not change its size or radius.
  const circle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: styleCustom.circleColor,
  };
  const picture = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <View style={[styles.circle, style, circle]}>
      <Image source={source} resizeMode={styleCustom.resizeMode} style={picture} />
    </View>
  );
});

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
