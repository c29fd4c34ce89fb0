import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PlayerRecord } from '@/features/lineup';
import {
  getBudget,
  getEmptyLineup,
  isOpen,
  mergePlayers,
  PlayerList,
  PlayerListDisplayMode,
  SalaryHeader,
} from '@/features/lineup';
import { getPositionZhCn } from '@/foundation/playerDisplay';
import { askToConfirm } from '@/platform/askToConfirm';
import { setPlayerSelector } from '@/service/state/lineup';
import { FadeIn } from '@/ui/kit/appearing/FadeIn';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { LineupEditButtons } from './LineupEditButtons';
import { toRows } from './lineupChanges';
import { getDialogId } from './SaveDialog';
import type { EditedEntry, EditorProps } from './types';
import type { LineupEditing } from './useLineupEditing';

type Props = EditorProps & {
  entry: EditedEntry;
  editing: LineupEditing;
  onCancel: () => void;
  onShare: (lineup: PlayerRecord[]) => void;
};

/** An entry's lineup: the remaining salary, the slots and the footer buttons. */
export function EntryLineup(props: Props) {
  const { entry, editing, jump, navigator, toggleModal } = props;
  const toast = useToast();
  const { isBulkEdit = false, isLateSwapEdit = false, isSaving } = props;
  const { sportsId, lineupTemplate, lineupPositions, teamMap, gamesMap } = entry;
  const { pool, lineup, setLineup, changes } = editing;
  const dispatch = useDispatch();

  const rows = useMemo(
    () => (pool ? mergePlayers(lineup, pool.players) : toRows(lineupPositions)),
    [pool, lineup, lineupPositions],
  );
  const { salaryCap } = lineupTemplate;
  const hasNoCap = entry.isSuperstar || salaryCap == null;
  const salaryLeft = hasNoCap
    ? undefined
    : pool
      ? getBudget(lineup, pool.players, salaryCap).left
      : salaryCap - (entry.salary ?? 0);
  const isShort = salaryLeft !== undefined && salaryLeft < 0;
  const isComplete = lineupTemplate.lineupPositions?.every(({ id }) =>
    lineup.some(slot => slot.id === id && !isOpen(slot)),
  );

  const pickPlayer = useStableCallback((slot: PlayerRecord, lineupIndex: number) => {
    if (!pool) return;
    dispatch(setPlayerSelector({ teamMap, gamesMap, playersByPosition: pool }));
    const { sportsPosition = '' } = slot;
    const positionDescZhCn = getPositionZhCn(sportsPosition, sportsId);
    jump('Lobby.PlayerSelector', {
      sportsId,
      sportsPosition,
      positionDescZhCn,
      lineupIndex,
      salaryCapLeft: salaryLeft,
      title: `挑选${positionDescZhCn ?? ''}`,
      hideSalary: hasNoCap,
    });
  });
  const clear = async () => {
    const isConfirmed = await askToConfirm('清除你的阵容？', { text: '所有已选队员将全部清空' });
    if (isConfirmed) setLineup(getEmptyLineup(lineupTemplate.lineupPositions));
  };
  const submit = () => {
    if (changes.length) toggleModal(getDialogId({ isBulkEdit, isLateSwapEdit }));
    else editing.end();
  };

  return (
    <FadeIn duration={600} style={styles.fill}>
      <SalaryHeader
        left={salaryLeft}
        caption="可用工资"
        onClear={pool && !isLateSwapEdit ? clear : undefined}
      />
      <View style={styles.fill}>
        <PlayerList
          key={pool ? 'edited' : 'saved'}
          type={pool ? PlayerListDisplayMode.Lineup : PlayerListDisplayMode.Upcoming}
          dataSource={rows}
          players={pool?.players}
          teamMap={teamMap}
          gamesMap={gamesMap}
          sportsId={sportsId}
          hideSalary={hasNoCap}
          navigator={navigator}
          onPressRow={pickPlayer}
          onPressInjury={toast}
        />
      </View>
      <LineupEditButtons
        isBulkEdit={isBulkEdit}
        isLateSwapEdit={isLateSwapEdit}
        inActiveEdit={!!pool}
        disabledEdit={!editing.canBegin}
        disabledSubmit={isSaving || editing.isReloading || isShort || !isComplete}
        onCancel={props.onCancel}
        onEdit={editing.begin}
        onShare={() => props.onShare(rows)}
        onSubmit={submit}
        onSaveOne={props.onSaveOne}
        onSaveAll={props.onSaveAll}
        onReplaceAll={props.onReplaceAll}
      />
    </FadeIn>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
