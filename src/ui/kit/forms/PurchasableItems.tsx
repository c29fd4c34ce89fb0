import { memo, type ReactNode } from 'react';
import {
  type ColorValue,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { ImageBackground } from '../pictures/ImageBackground';
import { colors, fonts } from '../theme';

type Props = {
  backgroundImage?: ImageSourcePropType;
  /** The face value on the badge. */
  num?: number | string;
  showUnit?: boolean;
  tintColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * A mall item's picture with a badge for its face value. Like the picture, the badge ignores the
 * system's font size.
 */
export const PurchasableItems = memo(function PurchasableItems(props: Props) {
  const { num, showUnit, tintColor } = props;
  return (
    <ImageBackground
      source={props.backgroundImage}
      resizeMode="contain"
      style={[styles.picture, props.style]}
    >
      {num === undefined || num === null ? null : (
        <View style={[styles.badge, tintColor !== undefined && { backgroundColor: tintColor }]}>
          <Text
            allowFontScaling={false}
            style={[styles.number, String(num).length > 4 && styles.small]}
          >
            {num}
          </Text>
          {typeof num === 'number' && showUnit !== false ? (
            <Text allowFontScaling={false} style={[styles.number, styles.unit]}>
              CNY
            </Text>
          ) : null}
        </View>
      )}
      {props.children}
    </ImageBackground>
  );
});

const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center', marginBottom: 4 },
  badge: {
    width: 30,
    height: 30,
    borderRadius: 15,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.dark.card,
  },
  number: { ...fonts.numberBold, fontSize: 14, color: 'white' },
  small: { fontSize: 10 },
  unit: { fontSize: 10, marginTop: -3 },
});
