/*
 * Draws the bar above a match's statistics: home team, away team and, when known, the score. The
 * home side doubles as the button for the previous match and the away side for the next. The bar
 * holds no state; the parent decides what a step does and disables a direction by omitting its
 * callback. Colours come from the custom sheet where it has an entry, otherwise from the default
 * one.
 */
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { MatchDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { defaultMatchGridSheet, type MatchGridSheet } from './matchGridTheme';

type Props = {
  match: MatchDto;
  /** The player's own team, which is highlighted. */
  teamUniqueId?: string;
  styleCustom?: Partial<MatchGridSheet>;
  /** Undefined on the first match, as `onNext` is on the last. */
  onPrevious?: () => void;
  onNext?: () => void;
};

export const MATCH_BAR_HEIGHT = ws(68);

/**
 * Shows the current match's teams and score. Pressing a side steps to the previous or next match.
 */
export function MatchBar({ match, teamUniqueId, styleCustom, onPrevious, onNext }: Props) {
  // Falls back per entry, not per property: a custom entry without a `color` yields undefined
  // rather than the default colour.
  const colorOf = (name: 'pointsActiveOngoing' | 'pointsInactiveOngoing') => ({
    color: (styleCustom?.[name] ?? defaultMatchGridSheet[name]).color,
  });
  // Just the home id is compared. When it differs from `teamUniqueId`, the away side gets the
  // highlight.
  const isHome = match.homeTeamUniqueId === teamUniqueId;
  // `Side` applies this after its own alias style, so the bold number font replaces the regular
  // one.
  const own = [colorOf('pointsActiveOngoing'), fonts.numberBold];
  const opponent = colorOf('pointsInactiveOngoing');
  // Both scores must be present. The null checks let a 0 through, so 2 : 0 is displayed.
  const { homeTeamScore, awayTeamScore } = match;
  return (
    <View style={[styles.bar, defaultMatchGridSheet.bar, styleCustom?.bar]}>
      <Side
        label="上一场对战"
        alias={match.homeTeamAlias}
        style={isHome ? own : opponent}
        onPress={onPrevious}
      />
      <Text style={styles.versus}>vs</Text>
      <Side
        isAway
        label="下一场对战"
        alias={match.awayTeamAlias}
        style={isHome ? opponent : own}
        onPress={onNext}
      />
      {homeTeamScore == null || awayTeamScore == null ? null : (
        <Text style={[styles.score, colorOf('pointsActiveOngoing')]}>
          {homeTeamScore} : {awayTeamScore}
        </Text>
      )}
    </View>
  );
}

type SideProps = {
  alias?: string;
  label: string;
  isAway?: boolean;
  style: StyleProp<TextStyle>;
  onPress?: () => void;
};

/**
 * One layout serves both sides: the away side reverses the row and mirrors the arrow, so each
 * arrow sits at the outer edge. The empty box opposite the arrow has the same width and keeps the
 * alias centred, and both boxes remain when there is no arrow, so the alias doesn't shift at the
 * first or last match.
 */
const Side = ({ alias, label, isAway, style, onPress }: SideProps) => (
  <Touchable
    aria-label={alias ? `${label}，${alias}` : label}
    disabled={!onPress}
    hitSlop={{ top: 5, bottom: 5 }}
    style={[styles.side, isAway && styles.away]}
    onPress={onPress}
  >
    <View style={styles.arrowBox}>
      {onPress ? (
        <Image
          source={icons['arrow-back-lightgray']}
          resizeMode="contain"
          style={[styles.arrow, isAway && styles.mirrored]}
        />
      ) : null}
    </View>
    <Text numberOfLines={1} style={[styles.alias, style]}>
      {alias}
    </Text>
    <View style={styles.arrowBox} />
  </Touchable>
);

/**
 * The score is positioned absolutely, so its presence or width doesn't move the two teams.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: MATCH_BAR_HEIGHT,
    paddingHorizontal: ws(46),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#dbe0e6',
  },
  side: { flexDirection: 'row', alignItems: 'center', width: ws(116), height: '100%' },
  away: { flexDirection: 'row-reverse' },
  arrowBox: { width: 8 },
  arrow: { width: 8, height: 13 },
  mirrored: { transform: [{ scaleX: -1 }] },
  alias: { ...fonts.number, flex: 1, fontSize: onPhone(11, 13), textAlign: 'center' },
  versus: {
    ...fonts.regular,
    width: 28,
    fontSize: 12,
    textAlign: 'center',
    color: colors.greys.inactive,
  },
  score: { ...fonts.numberBold, position: 'absolute', right: ws(20), fontSize: 16 },
});
