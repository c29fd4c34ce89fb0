/*
 * Lays out a player's scoring statistics as label and value cells inside a `TreeView` that can be
 * opened and closed. In the normal mode the cells sit in lines of `columnCount`, each a fixed
 * share of the inner width, and they mount only once the panel has been opened. In the narrow mode
 * they wrap freely and mount at once. `useLazyPanel` stands between the caller's ref and the tree,
 * which is how an opening through the handle gets noticed.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getPlayerGameStatistic, type ScoringBreakdownRow } from '@/foundation/playerStatistics';
import type { StatisticDto } from '@/foundation/records';
import { TreeView, type TreeViewHandle } from '@/ui/kit/list/TreeView';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { useLazyPanel } from './useLazyPanel';

type TextStyles = { labelStyle?: StyleProp<TextStyle>; valueStyle?: StyleProp<TextStyle> };

type Props = TextStyles & {
  /** Must set a width. The columns share it, minus the horizontal padding. */
  style: StyleProp<ViewStyle>;
  /** Whether it starts open. */
  expand?: boolean;
  disableAnimation?: boolean;
  columnCount: number;
  /** Wraps the cells freely, so one can be wider than a column. Requires `disableAnimation`. */
  narrow?: boolean;
  sportsId: number;
  position?: string;
  statistic?: StatisticDto | null;
  ref?: Ref<TreeViewHandle>;
};

const LINE_HEIGHT = 20;

/** A player's scoring statistics in a collapsible panel. */
export function PlayerStatisticGrid(props: Props) {
  const { columnCount, narrow, labelStyle, valueStyle } = props;
  // `tree` goes to the `TreeView`, while the caller's ref receives the hook's own handle.
  // `wasOpened` never returns to false, so the cells stay mounted after the panel closes.
  const { tree, wasOpened } = useLazyPanel(props.ref, props.expand);

  const items = getPlayerGameStatistic(props.sportsId, props.position, props.statistic);
  // A width of 300 with a `paddingHorizontal` of 15 leaves 270, so three columns get 90 each.
  const cell = { width: getInnerWidth(props.style) / columnCount, height: LINE_HEIGHT };
  // The label is the key, so labels must be unique among the cells of a line, or of the whole flow
  // when narrow.
  const renderCell = (item: ScoringBreakdownRow) => (
    <PlayerStatisticGridCell
      key={item.label}
      item={item}
      style={narrow ? { minWidth: cell.width, height: LINE_HEIGHT } : cell}
      labelMinWidth={narrow ? ws(130) : 65}
      labelStyle={[narrow && styles.narrowText, labelStyle]}
      valueStyle={[narrow && styles.narrowText, valueStyle]}
    />
  );

  const lines = [];
  // Each step takes one line: 7 items in 3 columns start lines at 0, 3 and 6, the last with a
  // single cell. The lines exist even before the cells mount, and their fixed height gives the
  // panel its full size (here 3 × 20 = 60) from the start. `columnCount` must be positive, or the
  // loop would not advance.
  for (let first = 0; first < items.length; first += columnCount) {
    lines.push(
      <View key={first} style={styles.line}>
        {wasOpened ? items.slice(first, first + columnCount).map(renderCell) : null}
      </View>,
    );
  }
  return (
    <TreeView
      ref={tree}
      hideLine
      expand={props.expand}
      disableAnimation={props.disableAnimation}
      style={[styles.panel, props.style]}
    >
      {narrow ? <View style={styles.flow}>{items.map(renderCell)}</View> : lines}
    </TreeView>
  );
}

/**
 * A padding for one side takes precedence over `paddingHorizontal`: width 300, `paddingLeft` 10
 * and `paddingHorizontal` 15 give 300 - 10 - 15 = 275. A side that is missing or isn't numeric,
 * such as a percentage, counts as 0. The width itself has no fallback and must be numeric,
 * otherwise the result is NaN.
 */
function getInnerWidth(style: StyleProp<ViewStyle>): number {
  const { width, paddingLeft, paddingRight, paddingHorizontal } = StyleSheet.flatten(style) ?? {};
  const sides = [paddingLeft ?? paddingHorizontal, paddingRight ?? paddingHorizontal];
  return sides.reduce<number>((rest, side) => rest - (Number(side) || 0), Number(width));
}

type CellProps = TextStyles & {
  item: ScoringBreakdownRow;
  style?: StyleProp<ViewStyle>;
  labelMinWidth?: number;
};

/**
 * The minimum width sits on a wrapper around the label, so values line up below each other until a
 * label outgrows it.
 */
export const PlayerStatisticGridCell = ({ item, labelMinWidth, ...props }: CellProps) => (
  <View style={[styles.cell, props.style]}>
    <View style={{ minWidth: labelMinWidth }}>
      <Text numberOfLines={1} style={[styles.text, props.labelStyle]}>
        {item.label}
      </Text>
    </View>
    <Text numberOfLines={1} style={[styles.text, styles.value, props.valueStyle]}>
      {item.value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.grounds.statistics },
  line: { flexDirection: 'row', height: LINE_HEIGHT },
  flow: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { flexDirection: 'row', alignItems: 'center' },
  text: {
    ...fonts.regular,
    fontSize: onPhone(9, 10),
    lineHeight: 14,
    letterSpacing: onPhone(0.6, 1.22),
    color: colors.light.text,
  },
  value: { marginLeft: onPhone(2, 4), color: colors.action },
  narrowText: { letterSpacing: 0.1 },
});
