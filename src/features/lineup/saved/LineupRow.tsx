import { memo } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getSimplifiedName } from '@/foundation/helpers';
import type { LineupViewModel, LineupViewPosition } from '@/foundation/lineupViews';
import { getPosition, getPositionZhCn } from '@/foundation/playerDisplay';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { PlayerPhoto } from '../players/labels/PlayerPhoto';
import { getKeyFigure } from './lineupViewModel';

type Props = {
  data: LineupViewModel;
  /** Set for the whole list, so that all rows show the same kind of score. */
  hasProjectedPoints?: boolean;
  isSelected?: boolean;
  /** Without it the checkbox is disabled. */
  onSelectLineupPress?: (data: LineupViewModel) => void;
  hideSelector?: boolean;
  /** Renders the text in white, for a coloured background. */
  onBand?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A saved lineup: its projected score, its players and a checkbox to select it. */
export const LineupRow = memo(function LineupRow(props: Props) {
  const { data, hasProjectedPoints = false, isSelected = false, onSelectLineupPress } = props;
  const white = props.onBand && styles.white;
  const figure = getKeyFigure(data, hasProjectedPoints);
  const caption = hasProjectedPoints ? '智能预测' : '阵容预估分';
  return (
    <View style={[styles.row, props.style]}>
      <View style={styles.score}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.figure, white]}>
          {figure || 'N/A'}
        </Text>
        <Text style={[styles.small, white]}>{caption}</Text>
        {typeof data.count === 'number' ? (
          <Text style={[styles.small, white]}>已加入{data.count}场</Text>
        ) : null}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.players}>
        {data.lineup?.map(player => (
          <PlayerCard key={player.id ?? player.playerUniqueId} player={player} white={white} />
        ))}
      </ScrollView>
      {props.hideSelector ? null : (
        <Touchable
          role="checkbox"
          aria-checked={isSelected}
          aria-label={`选择阵容${figure ? `，${caption}${figure}` : ''}`}
          disabled={!onSelectLineupPress}
          style={styles.selector}
          onPress={() => onSelectLineupPress?.(data)}
        >
          {SvgIcons.circleCheckBox(ws(75), isSelected ? colors.action : colors.unchecked)}
        </Touchable>
      )}
    </View>
  );
});

type CardProps = { player: LineupViewPosition; white?: false | { color: string } };

const PlayerCard = ({ player, white }: CardProps) => (
  <View style={styles.card}>
    <Text style={[styles.position, white]}>- {getPosition(player.sportsPosition)} -</Text>
    <Text style={[styles.small, white]}>
      {getPositionZhCn(player.sportsPosition ?? '', player.sportsId ?? 0)}
    </Text>
    <PlayerPhoto player={player} url={player.player.photoUrl} style={styles.photo} />
    <Text numberOfLines={1} style={[styles.name, white]}>
      {getSimplifiedName(player.player.displayName, 10)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  score: { width: 84, alignItems: 'center', paddingHorizontal: space.xs },
  figure: { ...fonts.numberBold, fontSize: 24, lineHeight: 32, color: colors.light.text },
  small: { ...fonts.regular, fontSize: 10, lineHeight: 14, color: colors.light.quiet },
  players: { flex: 1 },
  card: { width: 70, alignItems: 'center', paddingVertical: space.s },
  position: { ...fonts.numberBold, fontSize: 12, lineHeight: 16, color: colors.light.text },
  photo: { width: 60, height: 60 },
  name: { ...fonts.regular, fontSize: 10, lineHeight: 16, color: colors.light.text },
  selector: {
    minWidth: TOUCH_TARGET + 14,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
  },
  white: { color: 'white' },
});
