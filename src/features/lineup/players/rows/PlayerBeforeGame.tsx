/*
 * Lays out the middle of a row before the game: injury tag, name with flags, season average with a
 * chart of recent form, and a line for each match-up. The row computes the view data and match-ups
 * and passes them in, while the ground picks the colours. Right margins keep the lines clear of
 * the salary and the icon, which sit at the row's right side, so they must follow the offsets used
 * there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { LineChart } from '@/ui/kit/charts/LineChart';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts, space } from '@/ui/kit/theme';
import { SelectIcon } from '../codes';
import { MatchUpLabel } from '../labels/MatchUpLabel';
import { getSalaryRight } from '../labels/PlayerSalary';
import { PlayerWarningTag } from '../labels/PlayerWarningTag';
import type { RowProps } from '../types';
import { type getMatchUps, getOwnName, type MatchUp } from './matchUps';
import { PlayerFlags } from './PlayerFlags';
import type { getRowView } from './rowView';

export type Ground = 'light' | 'blue';

/**
 * The row fills in view and matchUps, because it needs them for its other parts too.
 */
type Props = RowProps & {
  view: ReturnType<typeof getRowView>;
  matchUps: ReturnType<typeof getMatchUps>;
  ground: Ground;
};

const PROJECTED = '#000fff';
/**
 * The ground colour is handed to the chart as its background, so each theme must match the row it
 * is used on.
 */
const themes = {
  light: {
    text: { color: colors.light.text },
    line: colors.accent,
    average: colors.action,
    ground: colors.light.card,
    team: colors.greys.team,
    ownTeam: '#999',
  },
  blue: {
    text: { color: 'white' },
    line: 'white',
    average: 'white',
    ground: colors.hues.azure,
    team: colors.white,
    ownTeam: colors.white,
  },
};

/** The middle of a pre-game row: name, recent form and opponent. */
export function PlayerBeforeGame({ player, view, matchUps, ground, ...props }: Props) {
  const { icon, type, hideStartTime } = props;
  const theme = themes[ground];
  const profile = player.player;
  const chart = profile?._xformedRecentPlayerMatches;
  // Projected points appear only when the start time is hidden, as both sit at the end of the
  // match line. The null check lets a projection of 0 show.
  const projected =
    hideStartTime && profile?.projectedFantasyPointsPerGame != null
      ? profile.projectedFantasyPointsPerGame
      : undefined;
  // The salary starts at its own offset, and 54 more points are kept for its text. With Add that
  // makes 55 + 54 = 109, plus onPhone(0, 14); with a hidden salary just the offset remains.
  const besideSalary = { marginRight: getSalaryRight(icon) + (props.hideSalary ? 0 : 54) };
  // The match lines lie below the salary and need to avoid only the icon. A missing icon counts as
  // None.
  const besideIcon = { marginRight: icon === SelectIcon.None || !icon ? space.s : 64 };

  // Two match lines have to fit where one normally goes, so the form line shrinks: 25 + 15 = 40
  // points with one match, 17 + 2 × 13 = 43 with two.
  const isFull = matchUps.matchUps.length > 1;
  const formHeight = isFull ? 17 : 25;

  // The tag and the name share view.showInjury; without it the name is disabled and loses its
  // button role. Match lines use the match id as key, or the index while the id is unknown. The
  // projection belongs to the player and not to a match, so only the first line carries it.
  return (
    <View style={styles.column}>
      <PlayerWarningTag
        injuryLabel={view.injuryLabel}
        type={type}
        didNotPlay={view.didNotPlay}
        onPress={view.showInjury}
      />
      <Touchable
        role={view.showInjury ? 'button' : undefined}
        disabled={!view.showInjury}
        style={[styles.line, besideSalary]}
        onPress={view.showInjury}
      >
        <Text numberOfLines={1} style={[styles.name, theme.text]}>
          {view.displayName}
        </Text>
        <PlayerFlags player={player} />
      </Touchable>
      <View style={[styles.line, styles.form, { height: formHeight }, besideSalary]}>
        <Text numberOfLines={1} style={[styles.average, theme.text]}>
          场均 {profile?.playerSeasons?.[0]?.fantasyPointsPerGame ?? 0}
        </Text>
        {chart ? (
          <LineChart
            width={60}
            height={formHeight}
            padding={4}
            values={chart.recentMatchesFantasyPoints}
            dataDomainY={chart.dataDomainY}
            xAxisLineValue={chart.nonZeroFFPG}
            dataLineColor={theme.line}
            xAxisLineColor={theme.average}
            backgroundColor={theme.ground}
          />
        ) : null}
      </View>
      {matchUps.matchUps.map((matchUp, index) => (
        <View
          key={matchUps.ids[index] ?? index}
          style={[styles.line, styles.match, isFull && styles.lowMatch, besideIcon]}
        >
          <Opponent matchUp={matchUp} matchCount={matchUps.matchCount} ground={ground} />
          {hideStartTime ? null : (
            <Text numberOfLines={1} style={[styles.time, theme.text]}>
              <DateTime time={matchUp.dateTime} />
            </Text>
          )}
          {projected === undefined || index > 0 ? null : (
            <View style={[styles.projected, ground === 'blue' && styles.plate]}>
              {SvgIcons.ProjectedPointsTeal(PROJECTED, PROJECTED)}
              <Text style={styles.projectedPoints}>{projected}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

type OpponentProps = { matchUp: MatchUp; matchCount: number; ground: Ground };

/**
 * Names both teams for entries of up to two matches. Above that it shows the own team and the
 * count, such as 3.
 */
function Opponent({ matchUp, matchCount, ground }: OpponentProps) {
  const { team, ownTeam } = themes[ground];
  if (matchCount <= 2) {
    return (
      <MatchUpLabel
        {...matchUp}
        defaultColor={team}
        heightLightColor={ownTeam}
        style={styles.shrink}
      />
    );
  }
  return (
    <Text numberOfLines={1} style={[styles.summary, { color: team }]}>
      <Text style={{ fontWeight: 'bold', color: ownTeam }}>{getOwnName(matchUp)}</Text>:{' '}
      {matchCount}场对战
    </Text>
  );
}

/**
 * lowMatch must reset minHeight to 0, because the 15 from match would otherwise win over its
 * height of 13. It therefore has to come after match in the style list.
 */
const styles = StyleSheet.create({
  column: { flex: 1, marginLeft: space.xs, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { ...fonts.medium, flexShrink: 1, fontSize: 14, lineHeight: 17 },
  form: { gap: space.xs },
  average: { ...fonts.regular, fontSize: 12, lineHeight: 17 },
  match: { minHeight: 15, gap: space.s },
  lowMatch: { height: 13, minHeight: 0 },
  shrink: { flexShrink: 1 },
  summary: { ...fonts.regular, flexShrink: 1, fontSize: 12, lineHeight: 15 },
  time: { ...fonts.regular, flexShrink: 0, fontSize: 12, lineHeight: 15 },
  projected: { flexDirection: 'row', alignItems: 'center', height: 18, gap: 2 },
  /** A white backing keeps the blue number legible on the blue row. */
  plate: { paddingHorizontal: space.xs, borderRadius: 10, backgroundColor: 'white' },
  projectedPoints: { ...fonts.number, fontSize: 13, lineHeight: 17, color: PROJECTED },
});
