import { StyleSheet, Text, View } from 'react-native';
import { IsAndroid, IsSmallPhone, width } from '@/foundation/constants';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = {
  /** The reward for inviting a friend. */
  shareActivityName?: string;
  /** Smaller, for a dialog. */
  lite?: boolean;
};

/** The invitation's header picture, with the reward on its ribbon. */
export function ShareDetailHeader({ shareActivityName = '', lite = false }: Props) {
  const { header, smallHeader } = icons.settings.invite;
  return (
    <ImageBackground
      source={lite ? smallHeader : header}
      resizeMode="contain"
      style={lite ? styles.small : styles.large}
    >
      <View style={[styles.ribbon, lite ? styles.smallRibbon : styles.largeRibbon]}>
        <Text numberOfLines={2} style={[styles.text, lite ? styles.smallText : styles.largeText]}>
          {`邀请好友，当好友成功登陆后，你即可获得${shareActivityName}`}
        </Text>
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  large: { width, height: 0.8 * width },
  small: { width: ws(678), height: ws(543) },
  // The text is centred on the picture's ribbon, so that two lines fit too.
  ribbon: { position: 'absolute', left: '12%', right: '12%', justifyContent: 'center' },
  largeRibbon: { top: ws(410), height: ws(83) },
  smallRibbon: { top: ws(376), height: ws(75) },
  text: {
    ...fonts.medium,
    textAlign: 'center',
    color: IsAndroid ? '#FFE53E' : colors.dark.text,
    textShadowColor: '#FF9329',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  largeText: { fontSize: IsSmallPhone ? 11 : 12 },
  smallText: { fontSize: IsSmallPhone ? 9 : 11, lineHeight: IsSmallPhone ? 13 : 15 },
});
