import type { ReactElement } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { HomeIcons } from '@/ui/icons/home';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { renderGradientBkg } from '../look';
import { ClosedTitle } from './SectionHeader';
import { CLOSED_HEADER_HEIGHT, firstPaddingGridMarginLeft } from './sizes';

type Options = {
  key: string;
  /** The accessibility label; the title and badges are images. */
  label: string;
  icon?: ImageSourcePropType;
  title?: ReactElement;
  contestStartTime?: string;
  /** URL of an image that covers the whole button. */
  backgroundImage?: string;
  showExculsive?: boolean;
  /** Positions the badges and the text, which are centred by default. */
  floatStyle?: StyleProp<ViewStyle>;
  leagueInfo?: string;
  showHot?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A button for a promoted league, styled like a collapsed section. */
export function renderHomePromotionButton(options: Options) {
  const { contestStartTime, backgroundImage, showExculsive, leagueInfo } = options;
  return (
    <Pressable
      key={options.key}
      role="button"
      aria-label={options.label}
      style={[styles.button, options.style]}
      onPress={options.onPress}
    >
      {renderGradientBkg()}
      {backgroundImage ? (
        <Image
          source={{ uri: backgroundImage }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <ClosedTitle picture={options.icon} title={options.title} />
      <View pointerEvents="none" style={[styles.floating, options.floatStyle]}>
        {contestStartTime && showExculsive ? <View style={styles.spacer} /> : null}
        {showExculsive ? <Image source={icons.home.exclusive} style={styles.exclusive} /> : null}
        {leagueInfo ? <Text style={styles.league}>{leagueInfo}</Text> : null}
        {contestStartTime ? (
          <View style={styles.plate}>
            <Image source={icons.home['exclusive-upcoming']} style={styles.upcoming} />
          </View>
        ) : null}
      </View>
      {options.showHot ? <View style={styles.hot}>{HomeIcons.hotCorner()}</View> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: CLOSED_HEADER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: firstPaddingGridMarginLeft,
    overflow: 'hidden',
  },
  floating: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spacer: { height: ws(20) },
  exclusive: { height: ws(60), width: ws(160), resizeMode: 'contain' },
  league: {
    ...fonts.semibold,
    fontSize: 15,
    color: colors.dark.text,
    textShadowColor: colors.veil,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
  /** A dark backing keeps the badge legible on any background image. */
  plate: {
    marginTop: 4,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: radius.s,
    backgroundColor: 'rgba(9,10,14,0.6)',
  },
  upcoming: { height: ws(20), width: ws(88), resizeMode: 'contain' },
  hot: { position: 'absolute', top: 0, right: 0 },
});
