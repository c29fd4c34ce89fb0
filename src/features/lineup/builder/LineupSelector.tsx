import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { numToThousandth } from '@/foundation/helpers';
import type { LineupSlot } from '@/foundation/lineupRules';
import { getRandomTeam } from '@/foundation/lineupRules';
import { askToConfirm } from '@/platform/askToConfirm';
import { setPlayerSelector } from '@/service/state/lineup';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { FadeIn } from '@/ui/kit/appearing/FadeIn';
import { Button } from '@/ui/kit/buttons/Button';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { colors } from '@/ui/kit/theme';
import { PlayerListDisplayMode } from '../players/codes';
import type { PlayerRecord } from '../players/types';
import { PlayerList } from './PlayerList';
import { SalaryHeader } from './SalaryHeader';
import { getBudget, getEmptyLineup, mergePlayers } from './slots';
import type { LineupSelectorContext } from './types';
import { useEntryConfirmation } from './useEntryConfirmation';

export type Submission = {
  slots: readonly LineupSlot[];
  /** The same slots, merged with their players' data. */
  shownLineup: PlayerRecord[];
  /** How often the user pressed the random-fill button, for analytics. */
  randomPresses: number;
};

type Props = Pick<BaseScreenProps, 'jump' | 'navigator'> & {
  context: LineupSelectorContext;
  myLineup: readonly LineupSlot[];
  syncMyLineup: (lineup: readonly LineupSlot[]) => void;
  joinedTimes?: number;
  totalAvailableTimes?: number;
  submitInProgress: boolean;
  /** Called once the user has confirmed the entry's cost. */
  onSubmit: (submission: Submission) => void;
};

const noPlayers = {};

/** The lineup editor: remaining salary, the slots, and the random-fill and submit buttons. */
export function LineupSelector(props: Props) {
  const { context, myLineup, syncMyLineup, jump, navigator, submitInProgress: isEntering } = props;
  const { contestInfo, lineupTemplate } = context;
  const { sportsId, salaryCap } = contestInfo;
  const players = context.players?.players ?? noPlayers;
  const dispatch = useDispatch();
  const toast = useToast();
  const signInFirst = useSignInGate();
  const confirmEntry = useEntryConfirmation();
  const randomPresses = useRef(0);

  const shownLineup = useMemo(() => mergePlayers(myLineup, players), [myLineup, players]);
  const { left, average, hasOpenSlot } = getBudget(myLineup, players, salaryCap);
  const hasNoCap = contestInfo.isSuperstar || salaryCap == null;
  const isShort = left !== undefined && left < 0;
  const emptyLineup = () => getEmptyLineup(lineupTemplate?.lineupPositions);

  const pickPlayer = useStableCallback((slot: PlayerRecord, lineupIndex: number) => {
    // The success screen couldn't open while the player selector covers this screen.
    if (isEntering) return;
    const { teamMap, gamesMap } = contestInfo;
    dispatch(setPlayerSelector({ teamMap, gamesMap, playersByPosition: context.players }));
    const { sportsPosition = '', positionDescZhCn = '' } = slot;
    jump('Lobby.PlayerSelector', {
      sportsPosition,
      positionDescZhCn,
      salaryCapLeft: left,
      lineupIndex,
      sportsId,
      title: `挑选${positionDescZhCn}`,
      hideSalary: hasNoCap,
    });
  });

  const fillAtRandom = () => {
    randomPresses.current += 1;
    syncMyLineup(getRandomTeam(players, emptyLineup(), salaryCap, sportsId));
  };

  const clear = async () => {
    const isConfirmed = await askToConfirm('清除你的阵容？', { text: '所有已选队员将全部清空' });
    if (isConfirmed) syncMyLineup(emptyLineup());
  };

  const checkCost = useStableCallback(() => {
    const submission = { slots: myLineup, shownLineup, randomPresses: randomPresses.current };
    confirmEntry({
      contest: contestInfo,
      joinedTimes: props.joinedTimes,
      totalAvailableTimes: props.totalAvailableTimes,
      enter: () => props.onSubmit(submission),
    });
  });

  if (!context.players) return <View style={styles.page} />;
  return (
    <FadeIn duration={600} style={styles.page}>
      <SalaryHeader
        left={hasNoCap ? undefined : left}
        caption={`可用（人均 $${numToThousandth(average)}）`}
        disabled={isEntering}
        onClear={clear}
      />
      <View style={styles.list}>
        <PlayerList
          type={PlayerListDisplayMode.Lineup}
          dataSource={shownLineup}
          players={players}
          teamMap={contestInfo.teamMap}
          gamesMap={contestInfo.gamesMap}
          sportsId={sportsId}
          hideSalary={hasNoCap}
          navigator={navigator}
          onPressRow={pickPlayer}
          onPressInjury={toast}
        />
      </View>
      <SubmitFooter>
        <OutlinedButton disabled={isEntering} onPress={fillAtRandom}>
          随机生成
        </OutlinedButton>
        <Button
          disabled={isEntering || hasOpenSlot || isShort}
          onPress={() => signInFirst(checkCost)}
        >
          {isShort ? '经费不足' : '确认创建'}
        </Button>
      </SubmitFooter>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.card },
  list: { flex: 1 },
});
