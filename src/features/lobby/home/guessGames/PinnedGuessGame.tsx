import { memo } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { PredictionMatchUp } from '@/features/guessgame';
import { getSimplifiedName } from '@/foundation/helpers';
import type { PredictionDto } from '@/foundation/records';
import { Gradients, GuessGameIcons } from '@/ui/icons';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { colors, fonts, space } from '@/ui/kit/theme';
import { hs, onPhone, ws } from '@/ui/kit/units';
import { type Kind, kindOf } from './kindOf';
import { PinnedGuessGameFooter } from './PinnedGuessGameFooter';

type Props = { prediction: PredictionDto; onPress: (prediction: PredictionDto) => void };

/** The card of a guess game in the lobby. */
export const PinnedGuessGame = memo(function PinnedGuessGame({ prediction, onPress }: Props) {
  const kind = kindOf(prediction);
  const sport = ContestUIUtils.getSportsUiContextForPrediction(prediction);
  const question = prediction.survey?.questions?.[0];
  const hasText = kind === 'combination' || kind === 'custom';
  const questionText = getSimplifiedName(question?.contentZhCn || question?.content, 50);
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && { opacity: hasText ? 0.5 : 0.65 }]}
      onPress={() => onPress(prediction)}
    >
      <View style={styles.picture}>
        {renderBackground(kind, question?.photoUrl)}
        <View style={styles.top}>
          {sport ? <Image source={sport.logo} style={styles.logo} /> : null}
          <Text numberOfLines={1} style={styles.league}>
            {sport?.title}
          </Text>
          {kind === 'combination' ? GuessGameIcons.getQIcon(ws(36)) : null}
          {kind === 'odds' ? renderOddsBadge() : null}
        </View>
        <View style={styles.middle}>
          {hasText ? (
            <Text numberOfLines={3} style={styles.text}>
              {kind === 'combination' ? prediction.title : questionText}
            </Text>
          ) : (
            <PredictionMatchUp
              useDarkTheme
              hideCustomPhoto
              prediction={prediction}
              logoHeight={LOGO_HEIGHT}
              vsStyle={styles.vs}
            />
          )}
        </View>
      </View>
      <PinnedGuessGameFooter prediction={prediction} isOdds={kind === 'odds'} />
    </Pressable>
  );
});

function renderBackground(kind: Kind, uri?: string) {
  if (kind === 'combination') {
    return <Image source={require('@/assets/guessgame_combi_bg.jpg')} style={styles.cover} />;
  }
  if (kind !== 'custom') return null;
  return (
    <>
      <Image source={uri ? { uri } : require('@/assets/guessgame_bg.jpg')} style={styles.cover} />
      <View style={[styles.cover, styles.veil]} />
    </>
  );
}

const BADGE = { width: ws(150), height: ws(40) };

const renderOddsBadge = () => (
  <View style={styles.badge}>
    <View style={styles.cover}>
      {Gradients.getSvgBar({ ...BADGE, startColor: colors.action, stopColor: colors.good })}
    </View>
    <View style={styles.notch} />
    <Text style={styles.badgeText}>疯狂竞猜</Text>
  </View>
);

/** The card's height scales with the screen's width, so the logo is capped on tall phones. */
const LOGO_HEIGHT = Math.min(hs(100), ws(100));

const styles = StyleSheet.create({
  card: {
    width: ws(300),
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
    borderColor: colors.dark.line,
    backgroundColor: colors.dark.ground,
  },
  picture: { height: ws(232) },
  cover: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  top: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: ws(14) },
  logo: { width: ws(30), height: ws(30), marginRight: space.xs, resizeMode: 'contain' },
  league: { ...fonts.medium, flex: 1, fontSize: onPhone(10, 11), color: colors.dark.text },
  badge: { ...BADGE, justifyContent: 'center', marginRight: -ws(14), paddingRight: space.xs },
  // A triangle in the card's colour slants the badge's left end.
  notch: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderTopWidth: BADGE.height,
    borderRightWidth: BADGE.height / 2,
    borderTopColor: colors.dark.ground,
    borderRightColor: 'transparent',
  },
  badgeText: {
    ...fonts.semibold,
    fontSize: onPhone(10, 11),
    textAlign: 'right',
    color: colors.dark.text,
  },
  middle: { height: ws(164), justifyContent: 'center', paddingHorizontal: ws(12) },
  text: {
    ...fonts.medium,
    fontSize: onPhone(11, 12),
    lineHeight: 18,
    textAlign: 'center',
    color: colors.dark.text,
  },
  vs: { marginTop: ws(36) },
});
