import { memo, useCallback } from 'react';
import {
  FlatList,
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import type { GameDto, GamesMap, GamesMapEntry, PictureSource } from '@/foundation/records';
import { renderScrollPage } from '../../insets/renderScrollPage';
import { DateTime } from '../../text/DateTime';
import { colors, fonts } from '../../theme';
import { ws } from '../../units';

export enum GameTeamListDisplay {
  List = 0,
  Grid = 1,
}

const DisplayModes = { List: 'list', Grid: 'grid' } as const;

type Props = {
  games?: readonly GameDto[];
  gamesMap: GamesMap;
  /** Only `GameTeamListDisplay.Grid` renders a grid; every other value renders a list. */
  displayMode?: GameTeamListDisplay | (typeof DisplayModes)[keyof typeof DisplayModes];
  /** Applied to every row. */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const NONE: readonly GameDto[] = [];

/** The real games that a contest covers. */
const List = memo(function GameTeamList(props: Props) {
  const { games = NONE, gamesMap, displayMode, style } = props;
  const Row = displayMode === GameTeamListDisplay.Grid ? GridRow : ListRow;
  const renderGame = useCallback(
    ({ item }: { item: GameDto }) => (
      <Row game={item} sides={gamesMap[item.uniqueId] ?? {}} style={style} />
    ),
    [Row, gamesMap, style],
  );
  return (
    <FlatList
      renderScrollComponent={renderScrollPage}
      data={games}
      numColumns={Row === GridRow ? 2 : 1}
      keyExtractor={(game, index) => game.uniqueId ?? String(index)}
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      contentContainerStyle={props.contentContainerStyle}
      renderItem={renderGame}
    />
  );
});

export const GameTeamList = Object.assign(List, { DisplayModes });

type RowProps = { game: GameDto; sides: GamesMapEntry; style?: StyleProp<ViewStyle> };

/** Times are shown in the device's zone. */
const isOnBeijingTime = () => new Date().getTimezoneOffset() === -480;

const isSameGame = (before: RowProps, after: RowProps) => before.game === after.game;

const ListRow = memo(function ListRow({ game, sides, style }: RowProps) {
  return (
    <View style={[style, styles.listRow]}>
      <Team style={styles.listTeam} logo={sides.team1Logo} alias={sides.team1Alias} />
      <Text style={[styles.text, styles.versus, styles.wideVersus]}>{sides.vsChar}</Text>
      <Team style={styles.listTeam} logo={sides.team2Logo} alias={sides.team2Alias} />
      <Text style={[styles.text, styles.time]}>
        <DateTime time={game.dateTime} />{' '}
        {isOnBeijingTime() ? <Text style={styles.zone}>{'\u00a0\u00a0'}北京时间</Text> : null}
      </Text>
    </View>
  );
}, isSameGame);

const GridRow = memo(function GridRow({ game, sides, style }: RowProps) {
  return (
    <View style={[style, styles.gridRow]}>
      <Text style={styles.date}>
        <DateTime time={game.dateTime} />
      </Text>
      <View style={styles.sides}>
        <Team style={styles.gridTeam} logo={sides.team1Logo} alias={sides.team1Alias} />
        <Text style={[styles.text, styles.versus]}>{sides.vsChar}</Text>
        <Team style={styles.gridTeam} logo={sides.team2Logo} alias={sides.team2Alias} />
      </View>
    </View>
  );
}, isSameGame);

type TeamProps = { logo?: PictureSource; alias?: string; style: ViewStyle };

const Team = ({ logo, alias, style }: TeamProps) => (
  <View style={[styles.team, style]}>
    <Image source={logo} style={styles.logo} />
    <Text numberOfLines={1} style={[styles.text, styles.alias]}>
      {alias}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  listRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: ws(20),
  },
  gridRow: { width: '50%', alignItems: 'center', marginVertical: ws(20) },
  sides: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12, color: colors.light.text },
  team: { alignItems: 'center' },
  // A fixed width aligns the teams in columns.
  listTeam: { width: ws(170) },
  gridTeam: { width: Math.max(ws(90) + 20, 65) },
  logo: { width: ws(90), height: ws(90), marginVertical: 6, resizeMode: 'contain' },
  alias: { maxWidth: '100%', letterSpacing: 0.55, textAlign: 'center' },
  versus: { ...fonts.regular, minWidth: ws(24), textAlign: 'center' },
  wideVersus: { width: ws(60) },
  time: { marginLeft: ws(60) },
  zone: { fontSize: 10, color: '#9a9a9a' },
  date: { fontSize: 12, lineHeight: 17, color: '#b5b5b5', marginBottom: 5 },
});
