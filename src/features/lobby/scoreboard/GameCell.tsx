import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH } from '@/foundation/constants';
import type { PictureSource } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { isDeepEqual } from '@/ui/kit/isDeepEqual';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts } from '@/ui/kit/theme';
import type { ScoreBoardCell } from './cells';
import { getGameStatusText, ScoreBoardGameStatusTag } from './gameStatus';
import { renderLeagueLabel, renderTournamentLabel } from './leagueLabels';
import {
  GAME_ESPORTS_ITEM_WIDTH,
  GAME_ITEM_WIDTH,
  SCOREBOARD_SWIPER_HEIGHT,
  STRIP_LOGO_SIZE,
} from './sizes';

type TeamProps = Pick<ScoreBoardCell, 'scoreFontStyle'> & {
  name: string;
  score: number | string;
  logo?: PictureSource;
};

const Team = ({ name, score, logo, scoreFontStyle }: TeamProps) => (
  <View style={styles.team}>
    <Image source={logo} style={styles.logo} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <View style={[styles.scoreBox, score !== CHINESE_DASH && styles.scored]}>
      <Text style={[styles.score, scoreFontStyle]}>{score}</Text>
    </View>
  </View>
);

const renderSides = (cell: ScoreBoardCell, width: number, inset: number) => (
  <View style={[styles.game, { width, paddingLeft: inset }]}>
    <Team
      name={cell.team1Name}
      score={cell.team1Score}
      logo={cell.team1LogoDark}
      scoreFontStyle={cell.scoreFontStyle}
    />
    <View style={styles.line}>
      <ScoreBoardGameStatusTag status={cell.status} />
    </View>
    <Team
      name={cell.team2Name}
      score={cell.team2Score}
      logo={cell.team2LogoDark}
      scoreFontStyle={cell.scoreFontStyle}
    />
    <Text numberOfLines={1} style={[styles.line, styles.time]}>
      <DateTime time={cell.startTime} />
    </Text>
  </View>
);

export const renderGame = (cell: ScoreBoardCell) => renderSides(cell, GAME_ITEM_WIDTH, 6);

export const renderEsportsGame = (cell: ScoreBoardCell) =>
  renderSides(cell, GAME_ESPORTS_ITEM_WIDTH, 12);

const describe = ({ team1Name, team1Score, team2Name, team2Score, status }: ScoreBoardCell) =>
  `${team1Name} ${team1Score} ${team2Name} ${team2Score} ${getGameStatusText(status)}`;

type Props = { cell: ScoreBoardCell; onPress?: (sportsId: number) => void };

/** Every response creates new cell objects, so they are compared by value. */
const isSame = (before: Props, after: Props) =>
  before.onPress === after.onPress && isDeepEqual(before.cell, after.cell);

/** One game in the scoreboard, preceded by its league and tournament labels where they start. */
export const GameCell = memo(function GameCell({ cell, onPress }: Props) {
  const game = cell.isEsports ? renderEsportsGame(cell) : renderGame(cell);
  return (
    <View style={[styles.cell, { width: cell.itemWidth }]}>
      {cell.showLeague ? renderLeagueLabel(cell.sportsId) : null}
      {cell.showTournament ? renderTournamentLabel(cell.tournament) : null}
      {onPress ? (
        <Touchable aria-label={describe(cell)} onPress={() => onPress(cell.sportsId)}>
          {game}
        </Touchable>
      ) : (
        game
      )}
    </View>
  );
}, isSame);

const GAP = 5;

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', height: SCOREBOARD_SWIPER_HEIGHT },
  game: { height: SCOREBOARD_SWIPER_HEIGHT, paddingRight: 8, justifyContent: 'center' },
  team: { flexDirection: 'row', alignItems: 'center', height: STRIP_LOGO_SIZE },
  logo: { width: STRIP_LOGO_SIZE, height: STRIP_LOGO_SIZE, resizeMode: 'contain' },
  name: { ...fonts.regular, flex: 1, marginLeft: GAP, fontSize: 11, color: colors.dark.text },
  scoreBox: {
    minWidth: 20,
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: 'transparent',
  },
  scored: { borderColor: colors.action },
  score: { ...fonts.numberBold, fontSize: 14, lineHeight: 17 },
  line: { marginLeft: STRIP_LOGO_SIZE + GAP },
  time: { ...fonts.number, fontSize: 10, lineHeight: 13, color: colors.dark.quiet },
});
