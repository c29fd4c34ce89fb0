import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageBackground } from '../../pictures/ImageBackground';
import { RoundPicture } from '../../pictures/RoundPicture';
import { icons } from '../../registries/icons';
import { ws } from '../../units';

type Props = { avatarUrl?: string; diameter?: number; style?: StyleProp<ViewStyle> };

/** A celebrity's avatar in the ring that marks celebrity rooms. */
export const CelebAvatar = memo(function CelebAvatar(props: Props) {
  const { avatarUrl, diameter = ws(60), style } = props;
  const inner = 0.7 * diameter;
  return (
    <ImageBackground
      source={icons.lobby.tags.celebContest}
      resizeMode="contain"
      style={[
        styles.ring,
        { width: diameter, height: diameter, borderRadius: diameter / 2 },
        style,
      ]}
    >
      <View style={[styles.disc, { borderRadius: inner / 2 }]}>
        <RoundPicture url={avatarUrl} diameter={inner} />
      </View>
    </ImageBackground>
  );
});

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: 'white', overflow: 'hidden' },
});
