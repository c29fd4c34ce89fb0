import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { onPhone, ws } from '@/ui/kit/contest/units';
import type { TreeViewHandle } from '@/ui/kit/list/TreeView';
import { colors, fonts, space } from '@/ui/kit/theme';
import { StarterFlag } from '../labels/flags';
import { isGameOver, LiveOrCompletedGameScore } from '../labels/LiveOrCompletedGameScore';
import { PlayerWarningTag } from '../labels/PlayerWarningTag';
import { TimeRemainingUi } from '../labels/TimeRemainingUi';
import { PlayerScoreWithToggleArrow } from '../statistics/PlayerScore';
import type { RowProps } from '../types';
import { drawnOnce } from './drawnOnce';
import { getMatchUps, getOwnName } from './matchUps';
import { PointsPanel } from './PointsPanel';
import { RowStart } from './RowStart';
import { rowStyles } from './rowLayout';
import { askForProfile, getRowView, getStarted } from './rowView';

/** A player whose game runs or is over. A press on his points opens how he made them. */
export const SettledPlayer = drawnOnce(function SettledPlayer(props: RowProps) {
  const { player, gamesMap } = props;
  const panel = useRef<TreeViewHandle>(null);
  const view = getRowView(props);
  const matchUps = getMatchUps(player, gamesMap);
  const minutes = props.showTimeRemaining ? player.player?.gameRemainingMinutes : undefined;
  return (
    <View style={props.style}>
      <View style={rowStyles.row}>
        <RowStart
          player={player}
          view={view}
          openProfile={() => askForProfile(props, matchUps.opponentTeamUniqueId)}
        />
        <View style={styles.column}>
          <PlayerWarningTag
            injuryLabel={view.injuryLabel}
            type={props.type}
            didNotPlay={view.didNotPlay}
            onPress={view.tellInjury}
          />
          <View style={styles.line}>
            <Touchable
              role={view.tellInjury ? 'button' : undefined}
              disabled={!view.tellInjury}
              style={styles.nameBox}
              onPress={view.tellInjury}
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

type ScoresProps = ReturnType<typeof getMatchUps> &
  Pick<RowProps, 'gamesMap'> & { teamUniqueId?: string };

function Scores({ matchCount, matchUps, ids, ...props }: ScoresProps) {
  if (matchCount <= 2) {
    // Of a second match that is not known there is no line.
    return ids.map((id, place) =>
      place > 0 && !id ? null : (
        <LiveOrCompletedGameScore key={id ?? place} gameUniqueId={id} {...props} />
      ),
    );
  }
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
