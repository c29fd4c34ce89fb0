import { StyleSheet, Text, View } from 'react-native';
import { sliceString } from '@/foundation/helpers';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { NetworkImage } from '@/ui/kit/pictures/NetworkImage';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { frameStyle, nameStyle, type SideLook, sideStyle, USUAL_LOGO_SIZE } from './side';

type Props = SideLook & { photoUrl?: string; name?: string; hideCustomPhoto?: boolean };

const BADGE_TEXT_WIDTH = 24;

/** A side that is neither team nor player: a picture with its name, or the name as a badge. */
export function DumbPlayer({ photoUrl, name = '', hideCustomPhoto, ...look }: Props) {
  const { logoHeight = USUAL_LOGO_SIZE, overlay } = look;
  if (hideCustomPhoto) {
    return (
      <Text
        numberOfLines={3}
        style={[nameStyle(look), styles.nameAlone, look.useDarkTheme && styles.onDark]}
      >
        {name}
      </Text>
    );
  }
  if (!photoUrl) {
    return (
      <ImageBackground source={require('@/assets/guessgame_text_bg.png')} style={styles.badge}>
        <View style={[styles.pill, { minWidth: Math.min(logoHeight, PILL_WIDTH) }]}>
          <Text numberOfLines={2} style={styles.badgeText}>
            {sliceString(name, BADGE_TEXT_WIDTH).replace(/\.{3}$/, '')}
          </Text>
        </View>
        {overlay ? <View style={styles.underPill}>{overlay}</View> : null}
      </ImageBackground>
    );
  }
  return (
    <View style={sideStyle(look)}>
      <View style={[frameStyle(look), styles.clipped]}>
        <NetworkImage key={photoUrl} url={photoUrl} targetHeight={logoHeight} />
        {overlay}
      </View>
      <Text numberOfLines={2} style={nameStyle(look)}>
        {name}
      </Text>
    </View>
  );
}

const PILL_WIDTH = ws(255);

const styles = StyleSheet.create({
  nameAlone: { fontSize: onPhone(13, 14), textAlign: 'left' },
  onDark: { color: colors.dark.text },
  clipped: { maxWidth: '100%', overflow: 'hidden' },
  badge: { width: ws(290), height: ws(182), alignItems: 'center', justifyContent: 'center' },
  pill: {
    maxWidth: PILL_WIDTH,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderRadius: radius.round,
    borderColor: '#cbdbeb',
    backgroundColor: colors.light.card,
  },
  badgeText: {
    ...fonts.semibold,
    fontSize: onPhone(13, 16),
    textAlign: 'center',
    color: colors.light.text,
  },
  underPill: { marginTop: ws(10) },
});
