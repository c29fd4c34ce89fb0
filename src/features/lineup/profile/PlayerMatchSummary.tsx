import { Image, StyleSheet, Text, View } from 'react-native';
import { getTeamLogoCreator } from '@/foundation/appUtils';
import { createDate } from '@/foundation/dates';
import type { PlayerGameDto } from '@/foundation/records';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

const defaults = {
  backgroundColor: '#FBFCFF',
  teamScoreColor: '#FD2929',
  opponentTeamScoreColor: '#FD2929',
  tournamentAndMatchDateTimeTextColor: '#ACB0C3',
  fantasyPointsColor: colors.hues.points,
};

/** Creates the `styleCustom` sheet for `PlayerMatchSummary`. */
export function createStylePlayerMatchSummary(overrides: Partial<typeof defaults> = {}) {
  const theme = { ...defaults, ...overrides };
  return StyleSheet.create({
    container: { backgroundColor: theme.backgroundColor },
    teamScore: { color: theme.teamScoreColor },
    opponentTeamScore: { color: theme.opponentTeamScoreColor },
    tournamentAndMatchDateTime: { color: theme.tournamentAndMatchDateTimeTextColor },
    fantasyPoints: { color: theme.fantasyPointsColor },
  });
}

type Sheet = ReturnType<typeof createStylePlayerMatchSummary>;
type Props = { playerMatch: PlayerGameDto; styleCustom?: Partial<Sheet> };

const defaultSheet = createStylePlayerMatchSummary();

/** The summary row of an e-sports match. The home team is always on the left. */
export function PlayerMatchSummary({ playerMatch, styleCustom }: Props) {
  const { homeGame, match, fantasyPoints = 0 } = playerMatch;
  const getLogo = getTeamLogoCreator(playerMatch.sportsId);
  const styleOf = <Name extends keyof Sheet>(name: Name) => [
    defaultSheet[name],
    styleCustom?.[name],
  ];
  const own = {
    isOwn: true,
    logo: getLogo(playerMatch.teamAlias),
    name: playerMatch.teamAliasZhCn || playerMatch.teamAlias,
    scoreStyle: styleOf('teamScore'),
  };
  const opponent = {
    isOwn: false,
    logo: getLogo(playerMatch.opponentTeamAlias),
    name: playerMatch.opponentTeamAliasZhCn || playerMatch.opponentTeamAlias,
    scoreStyle: styleOf('opponentTeamScore'),
  };
  const [home, away] = homeGame ? [own, opponent] : [opponent, own];
  const details = styleOf('tournamentAndMatchDateTime');
  return (
    <View style={[styles.row, styleOf('container')]}>
      <Side {...home} />
      <Text style={styles.versus}>vs</Text>
      <Side {...away} />
      <Text style={styles.score}>
        <Text style={home.scoreStyle}>{match?.homeTeamScore ?? 0}</Text>:
        <Text style={away.scoreStyle}>{match?.awayTeamScore ?? 0}</Text>
      </Text>
      <View style={styles.right}>
        <Text numberOfLines={1} style={styles.rating}>
          评分:
          <Text style={[styles.points, styleOf('fantasyPoints')]}>{fantasyPoints.toFixed(2)}</Text>
        </Text>
        <View style={styles.details}>
          <Text numberOfLines={1} style={[styles.small, styles.tournament, details]}>
            {match?.tournamentAliasZhCn || match?.tournamentAlias}
          </Text>
          <Text numberOfLines={1} style={[styles.small, details]}>
            {createDate(match?.dateTime, 'YY/MM/DD HH:mm')}
          </Text>
        </View>
      </View>
    </View>
  );
}

type SideProps = {
  isOwn: boolean;
  logo: ReturnType<ReturnType<typeof getTeamLogoCreator>>;
  name?: string;
};

const Side = ({ isOwn, logo, name }: SideProps) => (
  <View style={styles.side}>
    <Image source={logo} resizeMode="contain" style={styles.logo} />
    <Text numberOfLines={1} style={[styles.name, isOwn && styles.ownName]}>
      {name}
    </Text>
  </View>
);

const LOGO = onPhone(16, 18);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderBottomColor: colors.light.line,
  },
  side: { width: onPhone(38, 46), alignItems: 'center' },
  logo: { width: LOGO, height: LOGO },
  name: { ...fonts.regular, fontSize: onPhone(8, 9), lineHeight: 13, color: colors.greys.figure },
  ownName: { fontWeight: 'bold' },
  versus: { fontSize: onPhone(12, 14), fontWeight: 'bold', color: colors.greys.figure },
  score: {
    ...fonts.numberBold,
    marginLeft: onPhone(4, 8),
    fontSize: onPhone(16, 18),
    color: colors.greys.figure,
  },
  right: { flex: 1, alignItems: 'flex-end', marginLeft: 8 },
  rating: { ...fonts.regular, fontSize: 11, lineHeight: 20, color: colors.greys.figure },
  points: { ...fonts.numberBold, fontSize: onPhone(16, 18) },
  details: { flexDirection: 'row', gap: 8, maxWidth: '100%' },
  small: { ...fonts.regular, fontSize: onPhone(8, 9), lineHeight: 13 },
  tournament: { flexShrink: 1 },
});
