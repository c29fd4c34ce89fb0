import type { ReactNode } from 'react';
import {
  Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

type Props = Omit<ImageProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

/** A picture behind its children. React Native's own component of this name is deprecated. */
export const ImageBackground = ({ style, imageStyle, children, ...picture }: Props) => (
  <View accessibilityIgnoresInvertColors style={style}>
    <Image {...picture} style={[styles.picture, imageStyle]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Without a size, an image from a file would keep its intrinsic one.
  picture: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
});
