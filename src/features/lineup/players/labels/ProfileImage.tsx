import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/ui/kit/theme';

type Props = {
  photoUrl?: string;
  hasDarkBackground?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
};

/** A player's photo: cut out on light ground, a disc on dark. */
export function ProfileImage({ photoUrl, hasDarkBackground, containerStyle, imgStyle }: Props) {
  const source = photoUrl ? { uri: photoUrl } : undefined;
  if (hasDarkBackground) {
    return (
      <View style={[styles.box, containerStyle]}>
        <Image source={source} resizeMode="cover" style={[styles.disc, imgStyle]} />
      </View>
    );
  }
  return source ? (
    <Image source={source} resizeMode="contain" style={[styles.photo, imgStyle]} />
  ) : (
    <View style={[styles.photo, styles.missing]} />
  );
}

const styles = StyleSheet.create({
  box: { width: 53, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 45, height: 45, borderRadius: 22.5 },
  photo: { width: 53, height: 62 },
  missing: { borderRadius: 8, backgroundColor: colors.light.ground },
});
