import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, fonts } from '../theme';
import { ws } from '../units';

export enum NoDataTheme {
  None = 0,
  Light = 1,
  Dark = 2,
}

type Props = {
  imageSource?: ImageSourcePropType;
  /** Rendered below the picture. */
  renderImage?: () => ReactNode;
  text?: string;
  subText?: string;
  theme?: NoDataTheme;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
  subTextStyle?: StyleProp<TextStyle>;
};

/** The empty view of a list or page. */
export const NoData = memo(function NoData({ theme = NoDataTheme.None, ...props }: Props) {
  const themed = [styles.text, themes[theme]?.text, props.textStyle];
  return (
    <View style={[styles.box, props.style]}>
      {props.imageSource ? (
        <Image
          source={props.imageSource}
          style={[styles.picture, themes[theme]?.picture, props.imageStyle]}
        />
      ) : null}
      {props.renderImage?.()}
      {props.text ? <Text style={themed}>{props.text}</Text> : null}
      {props.subText ? <Text style={[themed, props.subTextStyle]}>{props.subText}</Text> : null}
    </View>
  );
});

const side = ws(166);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: side, height: side, resizeMode: 'contain' },
  text: {
    ...fonts.regular,
    fontSize: 14,
    letterSpacing: 3,
    lineHeight: 20,
    paddingHorizontal: 22,
    paddingVertical: 10,
    marginTop: 10,
    borderRadius: 4,
    overflow: 'hidden',
    textAlign: 'center',
  },
});

const themes: Partial<Record<NoDataTheme, { picture: ImageStyle; text: TextStyle }>> = {
  [NoDataTheme.Light]: {
    picture: { tintColor: colors.unchecked },
    text: { color: colors.light.quiet, backgroundColor: '#fafafb' },
  },
  [NoDataTheme.Dark]: {
    picture: { tintColor: '#32364c' },
    text: { color: colors.dark.quiet, backgroundColor: '#32364c' },
  },
};
