import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { pictureSource } from './pictureSource';

type Props = { url?: string | null; diameter: number; style?: StyleProp<ImageStyle> };

/** A user's picture, or an empty circle of the same size. */
export const RoundPicture = ({ url, diameter, style }: Props) => (
  <Image
    source={pictureSource(url)}
    style={[{ width: diameter, height: diameter, borderRadius: diameter / 2 }, style]}
  />
);
