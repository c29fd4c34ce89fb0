/*
 * Wraps PlayerPhoto in the size and shape that suit the row's background. Loading and the
 * silhouette stay with PlayerPhoto, and imgStyle comes last, so a caller can override the default
 * size.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayerRecord } from '../types';
import { PlayerPhoto } from './PlayerPhoto';

/**
 * containerStyle matters only with hasDarkBackground, since the light variant has no wrapper.
 */
type Props = {
  player: PlayerRecord;
  photoUrl?: string;
  hasDarkBackground?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
};

/** A player's photo: a cut-out on a light background, a disc on a dark one. */
export function ProfileImage({ player, photoUrl, imgStyle, ...props }: Props) {
  if (!props.hasDarkBackground) {
    return <PlayerPhoto player={player} url={photoUrl} style={[styles.photo, imgStyle]} />;
  }
  // The radius is half of 45, and "cover" fills the disc to its edge.
  return (
    <View style={[styles.box, props.containerStyle]}>
      <PlayerPhoto
        player={player}
        url={photoUrl}
        resizeMode="cover"
        style={[styles.disc, imgStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 53, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 45, height: 45, borderRadius: 22.5 },
  photo: { width: 53, height: 62 },
});
