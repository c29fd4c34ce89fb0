import { StyleSheet, Text } from 'react-native';
import { IsAndroid, IsSmallPhone } from '@/foundation/constants';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = {
  info?: string;
  /** Smaller, for a dialog. */
  lite?: boolean;
};

/** One framed line of an invitation. */
export const ShareDetailBorderInfo = ({ info, lite = false }: Props) => (
  <ImageBackground
    source={icons.settings.invite.awardsButtonOutline}
    resizeMode="stretch"
    style={[styles.frame, lite ? styles.small : styles.large]}
  >
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
      {info}
    </Text>
  </ImageBackground>
);

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.l },
  large: { width: ws(650), height: ws(120), marginTop: ws(-32) },
  small: { width: ws(540), height: ws(94) },
  text: {
    ...fonts.medium,
    fontSize: IsSmallPhone ? 12 : 15,
    color: IsAndroid ? colors.hues.ice : colors.dark.text,
    textShadowColor: '#15AFE8',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 3,
  },
});
