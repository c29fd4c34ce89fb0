/*
 * Shows the statistics of one selected game of a match above a row of buttons, one for each game
 * number that `iterateByGameNumber` reports. The only state is the number last chosen; the game
 * actually shown is worked out from it on each render, together with the current lookup. Pressing
 * a button stores its number, which feeds both the grid and the highlighted button. A button's
 * look is found by composing style names from its activity and the game's outcome, so those names
 * must match the keys of `MatchGridSheet`.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { VictoryStatus } from '@/foundation/codes/contests';
import { getMinGameNumberFromLookupMap, iterateByGameNumber } from '@/foundation/esportsGames';
import type { MatchGamePlayerDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { type GameGridSheet, MatchGamePlayerStatisticGrid } from './MatchGamePlayerStatisticGrid';
import { type ButtonState, defaultMatchGridSheet, type MatchGridSheet } from './matchGridTheme';

/** A player's records for the games of one match, keyed by game number (from 1). */
export type GameLookup = Readonly<Record<number, MatchGamePlayerDto>>;

/** Skips games without a number. Of two with the same number, the later one wins. */
export const toGameLookup = (games?: readonly MatchGamePlayerDto[] | null): GameLookup =>
  Object.fromEntries((games ?? []).flatMap(game => (game.gameNo ? [[game.gameNo, game]] : [])));

type Props = {
  sportsId: number;
  position?: string;
  matchGamePlayers: GameLookup;
  /** The number of games played so far, including one in progress. */
  gameCountHint?: number;
  /** The game that is selected initially. */
  defaultActiveGameNumber?: number;
  /**
   * Called on each press of a button that has a game, even the active one, but not for the initial
   * selection.
   */
  onActiveItemChanged?: (gameNumber: number, game: MatchGamePlayerDto) => void;
  isDarkTheme?: boolean;
  style?: StyleProp<ViewStyle>;
  styleCustom?: Partial<MatchGridSheet>;
  styleCustomMatchGamePlayerStatisticGrid?: Partial<GameGridSheet>;
};

export type PlayerMatchStatisticGridProps = Props;

const CHAMPION_DIAMETER = 47;
const MIN_BUTTON_COUNT = 5;

/** One e-sports match: the selected game's statistics, above a button for each game. */
export function PlayerMatchStatisticGrid(props: Props) {
  const { sportsId, position, matchGamePlayers, styleCustom } = props;
  const [chosen, setChosen] = useState(props.defaultActiveGameNumber);
  // A chosen number counts only while the lookup has that game. If 3 was chosen and the lookup now
  // holds games 1 and 2, the lowest number is shown instead; `chosen` stays 3, so game 3 returns
  // as soon as the lookup has it again.
  const shown =
    chosen !== undefined && matchGamePlayers[chosen]
      ? chosen
      : getMinGameNumberFromLookupMap(matchGamePlayers);
  // Below, `flex: 1` is spread after the caller's `rootContainer`, so the caller can restyle that
  // container but not change its flex.
  const gameSheet = props.styleCustomMatchGamePlayerStatisticGrid;

  // Filled by the callback below, which must run synchronously because the array is padded and
  // rendered right after. If there is no game to show, button 1 is highlighted.
  const buttons: ReactNode[] = [];
  iterateByGameNumber(matchGamePlayers, props.gameCountHint, (gameNumber, game) => {
    buttons.push(
      <GameButton
        key={gameNumber}
        gameNumber={gameNumber}
        game={game}
        isActive={gameNumber === (shown ?? 1)}
        styleCustom={styleCustom}
        onPress={() => {
          // The button is disabled without a game, but the check also narrows the type, as the
          // callback promises a real game.
          if (!game) return;
          setChosen(gameNumber);
          props.onActiveItemChanged?.(gameNumber, game);
        }}
      />,
    );
  });
  // Keeps the row at five cells or more, so that a few buttons don't stretch across the full
  // width. Three games get two placeholders, keyed 'placeholder 3' and 'placeholder 4', which
  // can't collide with the numeric keys of the buttons. Five or more games get none.
  while (buttons.length < MIN_BUTTON_COUNT) {
    buttons.push(
      <View
        key={`placeholder ${buttons.length}`}
        style={[defaultMatchGridSheet.placeholder, styleCustom?.placeholder]}
      />,
    );
  }

  return (
    <View style={[defaultMatchGridSheet.container, styleCustom?.container, props.style]}>
      <MatchGamePlayerStatisticGrid
        sportsId={sportsId}
        position={position}
        matchGamePlayer={shown === undefined ? undefined : matchGamePlayers[shown]}
        championImageDiameter={CHAMPION_DIAMETER}
        isDarkTheme={props.isDarkTheme}
        styleCustom={{
          ...gameSheet,
          rootContainer: { ...gameSheet?.rootContainer, ...styles.fill },
        }}
      />
      <View style={[defaultMatchGridSheet.buttons, styleCustom?.buttons]}>{buttons}</View>
    </View>
  );
}

type ButtonProps = {
  gameNumber: number;
  game?: MatchGamePlayerDto;
  isActive: boolean;
  styleCustom?: Partial<MatchGridSheet>;
  onPress: () => void;
};

/**
 * The order matters: no record means not played, and a record without a victory means the game is
 * still going on. Any victory other than WIN, whatever its id, counts as a loss.
 */
function getOutcome(game?: MatchGamePlayerDto) {
  if (!game) return 'NotPlayed';
  const victory = game.statistic?.victory;
  if (!victory) return 'Ongoing';
  return victory.id === VictoryStatus.WIN ? 'Winner' : 'Loser';
}

function GameButton({ gameNumber, game, isActive, styleCustom, onPress }: ButtonProps) {
  // An active button whose game was won gives 'ActiveWinner', which selects `buttonActiveWinner`,
  // `gameNumberActiveWinner` and `pointsActiveWinner` below.
  const state: ButtonState = `${isActive ? 'Active' : 'Inactive'}${getOutcome(game)}`;
  // Pairs the default with the caller's style of the same name, the caller's last so that it wins.
  const styleOf = (name: keyof MatchGridSheet) => [
    defaultMatchGridSheet[name],
    styleCustom?.[name],
  ];
  return (
    <Touchable
      aria-selected={isActive}
      disabled={!game}
      style={[styleOf('button'), styleOf(`button${state}`)]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={styleOf(`gameNumber${state}`)}>
        第{gameNumber}场
      </Text>
      <Text numberOfLines={1} style={styleOf(`points${state}`)}>
        {game ? (game.fantasyPoints ?? 0).toFixed(2) : '未出战'}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
