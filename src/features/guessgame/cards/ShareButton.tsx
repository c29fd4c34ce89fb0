import { Image, type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { TOUCH_TARGET } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { GRAY_THEME_COLOR } from '../look';

type Props = {
  onPressHandler?: () => void;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

/** A share button, positioned absolutely in the upper right corner of its card. */
export function ShareButton({ onPressHandler, style, imageStyle }: Props) {
  return (
    <Touchable
      aria-label="分享"
      disabled={!onPressHandler}
      style={[styles.button, style]}
      onPress={() => onPressHandler?.()}
    >
      <Image source={icons.navbar.share} resizeMode="contain" style={[styles.image, imageStyle]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    paddingTop: ws(14),
  },
  image: { width: ws(36), height: ws(36), tintColor: GRAY_THEME_COLOR },
});
