import { Image, StyleSheet, View } from 'react-native';
import { icons } from '../registries/icons';
import { colors, radius } from '../theme';
import { RoundPicture } from './RoundPicture';

type Props = { url?: string; diameter: number };

/** A user's picture on a light page, or a silhouette for a user who has none. */
export const UserAvatar = ({ url, diameter }: Props) => (
  <View style={[styles.circle, { width: diameter, height: diameter }]}>
    {url ? (
      <RoundPicture url={url} diameter={diameter} />
    ) : (
      <Image source={icons.userProfile} resizeMode="contain" style={styles.silhouette} />
    )}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.light.line,
  },
  silhouette: { width: '60%', height: '60%' },
});
