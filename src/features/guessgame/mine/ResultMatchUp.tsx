import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GuessGamePredictionMatchWinner as MatchWinner,
  GuessGamePredictionPlayerWinner as PlayerWinner,
} from '@/foundation/codes/guessGames';
import type {
  PredictionDto,
  PredictionMatchDto,
  PredictionPlayerMatchDto,
} from '@/foundation/records';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { guessColors } from '../look';
import { type OnSelectPlayer, PlayerProfile } from '../matchUp/PlayerProfile';
import { useStartText } from '../matchUp/PredictionTitle';
import { DEFAULT_MATCH_UP_LOGO_SIZE as LOGO } from '../matchUp/side';
import { teamLogoAndAlias } from '../matchUp/teamLogoAndAlias';
import { NO_FIGURE } from '../rules';
import { renderBanner } from './renderBanner';

type Props = { prediction?: PredictionDto; showsScores: boolean; onSelectPlayer: OnSelectPlayer };
type Side = { picture?: ReactNode; score?: number };

function teamSide(match: PredictionMatchDto, side: 'home' | 'away'): Side {
  const winner = match.winner?.id;
  const hasWon = winner === (side === 'home' ? MatchWinner.Home : MatchWinner.Away);
  const picture = teamLogoAndAlias({
    teamAlias: match[`${side}TeamAlias`],
    teamAliasZhCn: match[`${side}TeamAliasZhCn`],
    photoUrl: match[`${side}TeamPhotoUrl`],
    logoHeight: LOGO,
    overlay: renderBanner(hasWon ? 'win' : winner === MatchWinner.Draw ? 'tie' : undefined),
  });
  return { picture, score: match[`${side}TeamScore`] };
}

function playerSide(playerMatch: PredictionPlayerMatchDto, onSelectPlayer: OnSelectPlayer): Side {
  const outcome = playerMatch.winType?.id;
  const overlay = renderBanner(
    outcome === PlayerWinner.Win ? 'win' : outcome === PlayerWinner.Draw ? 'tie' : undefined,
  );
  const picture = (
    <PlayerProfile full logoHeight={LOGO} {...{ playerMatch, overlay, onSelectPlayer }} />
  );
  return { picture, score: playerMatch.fantasyPoint };
}

function sidesOf({ prediction, onSelectPlayer }: Props): Side[] {
  const { predictionMatch: match, predictionPlayerMatches: players = [] } = prediction ?? {};
  if (match) return [teamSide(match, 'home'), teamSide(match, 'away')];
  return players.length < 2 ? [{}, {}] : players.map(each => playerSide(each, onSelectPlayer));
}

/** The two sides with their banners, over their scores and the start time. */
export function ResultMatchUp(props: Props) {
  const [home, away] = sidesOf(props);
  const start = useStartText(props.prediction);
  const renderScore = ({ score }: Side) => (
    <View style={styles.side}>
      {props.showsScores ? <Text style={styles.score}>{score ?? NO_FIGURE}</Text> : null}
    </View>
  );
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <View style={styles.side}>{home.picture}</View>
        <Text style={[styles.middle, styles.vs]}>vs</Text>
        <View style={styles.side}>{away.picture}</View>
      </View>
      <View style={[styles.row, styles.scores]}>
        {renderScore(home)}
        <Text style={[styles.middle, styles.start]}>{start}</Text>
        {renderScore(away)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: space.m, paddingBottom: space.s },
  row: { flexDirection: 'row' },
  scores: { alignItems: 'center' },
  side: { flex: 1, alignItems: 'center' },
  middle: { minWidth: 96, textAlign: 'center' },
  vs: { ...fonts.numberBold, fontSize: 28, lineHeight: LOGO, color: guessColors.caption },
  start: { ...text.small, color: colors.light.quiet },
  score: {
    ...text.numberLarge,
    minWidth: ws(150),
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderColor: colors.light.line,
    borderRadius: radius.m,
    textAlign: 'center',
    color: guessColors.points,
  },
});
