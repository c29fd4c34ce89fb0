import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = {
  shareButtonText?: string;
  onPressHandler?: () => void;
  /** Smaller, for a dialog. */
  lite?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The invitation's button, which opens the share sheet. */
export const ShareDetailActionButton = (props: Props) => (
  <Touchable style={[styles.row, props.style]} onPress={props.onPressHandler}>
    <ImageBackground
      source={icons.settings.invite.inviteButton}
      resizeMode="stretch"
      style={[styles.button, props.lite ? styles.small : styles.large]}
    >
      <Text numberOfLines={1} style={styles.text}>
        {props.shareButtonText}
      </Text>
    </ImageBackground>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  button: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.xl },
  large: { width: ws(690), height: ws(130) },
  small: { width: ws(602), height: ws(113) },
  text: {
    ...fonts.semibold,
    fontSize: 16,
    color: colors.dark.text,
    textShadowColor: '#F24110',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
});
