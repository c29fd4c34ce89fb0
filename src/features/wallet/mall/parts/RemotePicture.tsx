import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { radius } from '@/ui/kit/theme';
import { mallColors } from '../look';

type Props = { uri?: string; style: StyleProp<ImageStyle> };

/** An item's picture from the server, on a grey placeholder that shows until it has loaded. */
export function RemotePicture({ uri, style }: Props) {
  if (!uri) return <View style={[styles.picture, style]} />;
  return <Image source={{ uri }} resizeMode="contain" style={[styles.picture, style]} />;
}

const styles = StyleSheet.create({
  picture: { borderRadius: radius.m, backgroundColor: mallColors.box },
});
