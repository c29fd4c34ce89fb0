/*
 * Renders a live or finished player's row: photo, warning tag, name, game scores and points, with
 * a collapsible breakdown underneath. The row's view decides whether points and breakdown exist at
 * all, and one ref links the two: pressing the points toggles the panel. The match-ups feed both
 * the profile's opponent and the score lines. The row is memoized without regard to callback
 * changes, so a callback must not rely on being replaced at every render of the list.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import type { TreeViewHandle } from '@/ui/kit/list/TreeView';
import { colors, fonts, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { StarterFlag } from '../labels/flags';
import { isGameOver, LiveOrCompletedGameScore } from '../labels/LiveOrCompletedGameScore';
import { PlayerWarningTag } from '../labels/PlayerWarningTag';
import { TimeRemainingUi } from '../labels/TimeRemainingUi';
import { PlayerScoreWithToggleArrow } from '../statistics/PlayerScore';
import type { RowProps } from '../types';
import { getMatchUps, getOwnName } from './matchUps';
import { memoIgnoringCallbacks } from './memoIgnoringCallbacks';
import { PointsPanel } from './PointsPanel';
import { RowStart } from './RowStart';
import { rowStyles } from './rowLayout';
import { getRowView, getStarted, showProfile } from './rowView';

/** The row of a player in a live or finished game. Pressing the score expands its breakdown. */
export const SettledPlayer = memoIgnoringCallbacks(function SettledPlayer(props: RowProps) {
  const { player, gamesMap } = props;
  // Stays null while the breakdown isn't rendered, hence the optional calls on it below.
  const panel = useRef<TreeViewHandle>(null);
  const view = getRowView(props);
  const matchUps = getMatchUps(player, gamesMap);
  // Undefined hides the time. The check below is against null rather than falsiness, so 0
  // remaining minutes are still displayed.
  const minutes = props.showTimeRemaining ? player.player?.gameRemainingMinutes : undefined;
  return (
    <View style={props.style}>
      <View style={rowStyles.row}>
        <RowStart
          player={player}
          view={view}
          openProfile={() => showProfile(props, matchUps.opponentTeamUniqueId)}
        />
        <View style={styles.column}>
          <PlayerWarningTag
            injuryLabel={view.injuryLabel}
            type={props.type}
            didNotPlay={view.didNotPlay}
            onPress={view.showInjury}
          />
          <View style={styles.line}>
            <Touchable
              role={view.showInjury ? 'button' : undefined}
              disabled={!view.showInjury}
              style={styles.nameBox}
              onPress={view.showInjury}
            >
              <Text numberOfLines={1} style={styles.name}>
                {view.displayName}
              </Text>
              {getStarted(player) === 1 ? <StarterFlag /> : null}
            </Touchable>
            {minutes == null ? null : (
              <TimeRemainingUi sportsId={player.sportsId} gameRemainingMinutes={minutes} />
            )}
          </View>
          <Scores {...matchUps} teamUniqueId={player.teamUniqueId} gamesMap={gamesMap} />
        </View>
        {view.shouldRenderScore ? (
          <PlayerScoreWithToggleArrow
            score={player.player?.fantasyPoints}
            isToggled={panel.current?.getExpand() ?? false}
            style={styles.score}
            onPress={() => panel.current?.toggleExpand()}
          />
        ) : null}
      </View>
      {view.shouldRenderScore ? <PointsPanel ref={panel} player={player} /> : null}
    </View>
  );
});

/**
 * Derived from `getMatchUps`, whose result is spread into `Scores`, so the two can't drift apart.
 */
type ScoresProps = ReturnType<typeof getMatchUps> &
  Pick<RowProps, 'gamesMap'> & { teamUniqueId?: string };

/**
 * Shows a score line per game for up to two games, and one summary line beyond that. `matchCount`
 * is 0 outside e-sports, where `ids` still holds the player's one game. The first entry is
 * rendered even without an id, using its index as key.
 */
function Scores({ matchCount, matchUps, ids, ...props }: ScoresProps) {
  if (matchCount <= 2) {
    // Skip the second match while it is unknown.
    return ids.map((id, index) =>
      index > 0 && !id ? null : (
        <LiveOrCompletedGameScore key={id ?? index} gameUniqueId={id} {...props} />
      ),
    );
  }
  // Above two matches `getMatchUps` returns just the first, so its status alone sets the summary's
  // colour. With three opponents and own team A the text is "A: 3场对战".
  const [first] = matchUps;
  return (
    <Text
      numberOfLines={1}
      style={[styles.summary, isGameOver(first.gameStatus) && styles.summaryOver]}
    >
      <Text style={styles.ownTeam}>{getOwnName(first)}</Text>: {matchCount}场对战
    </Text>
  );
}

/**
 * `flexShrink` on the name lets a long one be cut off within its box instead of pushing the
 * starter flag out. `summaryOver` must follow `summary` in the style array to override its colour.
 */
const styles = StyleSheet.create({
  column: { flex: 1, marginHorizontal: space.xs, gap: 2, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  nameBox: {
    flexDirection: 'row',
    alignItems: 'center',
    flex: 1,
    minWidth: onPhone(ws(230), ws(250)),
  },
  name: {
    ...fonts.medium,
    flexShrink: 1,
    fontSize: onPhone(11, 12),
    lineHeight: 17,
    color: colors.light.text,
  },
  score: { width: ws(130), height: ws(130), marginRight: space.xs },
  summary: { ...fonts.regular, fontSize: 10, lineHeight: 14, color: colors.action },
  summaryOver: { color: colors.greys.team },
  ownTeam: { fontWeight: 'bold' },
});
