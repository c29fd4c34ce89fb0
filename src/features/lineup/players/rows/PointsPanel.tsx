/*
 * Chooses the statistics breakdown by sport: a single three-column grid, or for e-sports a panel
 * that covers several matches. Both start collapsed and hand the caller's ref down, through which
 * the owner expands them. The e-sports grid is mounted lazily inside a box whose height is
 * computed from the player.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import { isESports } from '@/foundation/contestRules';
import { TreeView, type TreeViewHandle } from '@/ui/kit/list/TreeView';
import { colors } from '@/ui/kit/theme';
import { createStyleMatchGamePlayerStatisticGrid } from '../statistics/MatchGamePlayerStatisticGrid';
import {
  getMultiMatchesHeight,
  MultiMatchesPlayerMatchStatisticGrid,
} from '../statistics/MultiMatchesPlayerMatchStatisticGrid';
import { createStylePlayerMatchStatisticGrid } from '../statistics/matchGridTheme';
import { PlayerStatisticGrid } from '../statistics/PlayerStatisticGrid';
import { useLazyPanel } from '../statistics/useLazyPanel';
import type { PlayerRecord } from '../types';

/**
 * `ref` is an ordinary prop here, passed on to whichever panel is rendered.
 */
type Props = { player: PlayerRecord; ref: Ref<TreeViewHandle> };

/** The collapsible breakdown of a player's points, below their row. */
export const PointsPanel = ({ player, ref }: Props) =>
  isESports(player.sportsId) ? (
    <MatchesPanel ref={ref} player={player} />
  ) : (
    <PlayerStatisticGrid
      ref={ref}
      columnCount={3}
      expand={false}
      sportsId={player.sportsId ?? 0}
      position={player.position}
      statistic={player.statistic}
      style={styles.grid}
    />
  );

/**
 * Holds back the grid until `wasOpened` is true, so closed rows don't pay for it. The box has its
 * full height from the start, so mounting the grid doesn't change the size of the tree's content.
 */
function MatchesPanel({ player, ref }: Props) {
  const { tree, wasOpened } = useLazyPanel(ref);
  return (
    <TreeView ref={tree} hideLine expand={false}>
      <View style={{ height: getMultiMatchesHeight(player) }}>
        {wasOpened ? (
          <MultiMatchesPlayerMatchStatisticGrid
            eSportsPlayerMatch={player}
            styleCustom={matchSheet}
            styleCustomMatchGamePlayerStatisticGrid={gameSheet}
          />
        ) : null}
      </View>
    </TreeView>
  );
}

const ground = colors.grounds.statistics;
const label = colors.greys.label;
const value = colors.greys.figure;

/**
 * Both sheets are built once at module level, so the grid gets the same objects at every render.
 */
const matchSheet = createStylePlayerMatchStatisticGrid({
  backgroundColor: ground,
  buttonActiveColor: ground,
  buttonInactiveColor: '#EDF1F5',
  winIndicatorColor: colors.hues.win,
  lossIndicatorColor: colors.greys.inactive,
});
const gameSheet = createStyleMatchGamePlayerStatisticGrid({
  labelTextColor: label,
  valueTextColor: value,
});

const styles = StyleSheet.create({
  grid: { width, paddingLeft: 20, paddingRight: 5, paddingVertical: 10 },
});
