import { Image, StyleSheet, Text, View } from 'react-native';
import { ContestStatus } from '@/foundation/codes/contests';
import { isBasketball } from '@/foundation/contestRules';
import { SharePictureFooter } from '@/shell/sharing/SharePictureFooter';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { LineupGrid } from '../grids/LineupGrid';
import { ScoreBox } from './ScoreBox';
import { getShareTheme } from './shareThemes';
import type { SharedLineup } from './types';

const LONG_QUOTE = 13;

type Props = { shared: SharedLineup; quote?: string };

/** The view that is captured as the shared image of a lineup. */
export function SharePicture({ shared, quote = '' }: Props) {
  const { nick = '', sportsId, lineup, status, startTime } = shared;
  const theme = getShareTheme(sportsId);
  const hasBegun = status === ContestStatus.Live || status === ContestStatus.Completed;
  return (
    <View style={styles.picture}>
      <View style={styles.header}>
        <Image source={icons['logo-text']} resizeMode="contain" style={styles.logo} />
        <Text numberOfLines={1} style={styles.nick}>
          {nick}的阵容
        </Text>
      </View>
      <ImageBackground source={require('@/assets/quote.png')} style={styles.banner}>
        <Text style={[styles.quote, quote.length >= LONG_QUOTE && styles.longQuote]}>{quote}</Text>
      </ImageBackground>
      <View style={styles.subHeader}>
        {theme.picture ? (
          <Image source={theme.picture} style={[styles.ground, { height: ws(theme.height) }]} />
        ) : null}
        <ScoreBox shared={shared} theme={theme} hasBegun={hasBegun} />
      </View>
      {hasBegun ? (
        <Text style={[styles.time, isBasketball(sportsId) ? styles.timeOnCourt : styles.timeAbove]}>
          比赛时间 {startTime}
        </Text>
      ) : null}
      <LineupGrid
        sportsId={sportsId}
        lineup={lineup}
        showScore={hasBegun}
        useRealMap={shared.useRealMap}
        lineupTemplateId={shared.lineupTemplateId}
      />
      <SharePictureFooter labelColor={colors.hues.shareLabel} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: colors.dark.card },
  header: { height: 48, alignItems: 'center', justifyContent: 'center' },
  logo: { position: 'absolute', left: space.l, width: 40, height: 40 },
  nick: { ...fonts.semibold, maxWidth: '66%', fontSize: 16, lineHeight: 24, color: 'white' },
  // The left padding keeps the quote off the stripe in the background image. On phones a width in
  // percent would leave the paddings out of the image.
  banner: {
    width: ws(750),
    height: ws(210),
    paddingLeft: '21%',
    paddingRight: space.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  quote: {
    ...fonts.semibold,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: 'white',
  },
  longQuote: { fontSize: 16, lineHeight: 24 },
  // Shorter than its background image, so that the lineup overlaps the image's lower part.
  subHeader: { height: 120 },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%' },
  time: {
    ...fonts.regular,
    alignSelf: 'flex-end',
    height: 20,
    paddingHorizontal: space.m,
    fontSize: 11,
    lineHeight: 20,
    zIndex: 1,
    color: 'white',
  },
  // A dark backing keeps the time legible over the court's lines.
  timeOnCourt: {
    marginRight: space.m,
    marginBottom: -20,
    borderRadius: 10,
    backgroundColor: 'rgba(31, 34, 48, 0.7)',
  },
  timeAbove: { marginBottom: 10 },
});
