import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { GENERAL_STATUS_BAR_HEIGHT, NAVBAR_HEIGHT } from '@/foundation/constants';
import type { ContestParticipantDto, UserContestDto } from '@/foundation/records';
import type { Navigator } from '@/platform/navigation/types';
import { getOpponentContestDetail } from '@/service/endpoints/userContests';
import { invalidateFetchResult } from '@/service/httpAction';
import { selectCurrentModal, selectLineupComparison } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { syncLineupComparison } from '@/service/state/lineup';
import { InScreenDialog } from '@/shell/modals/InScreenDialog';
import { DialogType } from '@/shell/modals/modalTypes';
import { type Loaded, useRequest } from '@/shell/screen/useRequest';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { colors, space, text } from '@/ui/kit/theme';
import { ComparedLineups } from './ComparedLineups';
import { ComparisonHeading } from './ComparisonHeading';

type Props = {
  /** The user's own entry. */
  entry?: UserContestDto;
  navigator: Navigator;
};

const Type = DialogType.LineupComparison;
const expand = 'user_contest_player,contest-contest_game';

/** The user's lineup beside that of another entry. It opens once the other has been loaded. */
export function ModalLineupComparison({ entry, navigator }: Props) {
  const dispatch = useDispatch();
  const toast = useToast();
  const { meLineup, opponentLineup, hideSalary } = useSelector(selectLineupComparison);
  const isWanted = useSelector(selectCurrentModal) === Type && meLineup?.id === entry?.id;

  const close = useStableCallback(() => {
    if (!isWanted) return;
    dispatch(syncLineupComparison(undefined));
    dispatch(toggleModal(''));
  });
  const closeWithError = (message?: string) => {
    close();
    toast(message || GENERAL_HTTP_ERROR);
  };
  const id = isWanted ? opponentLineup?.id : undefined;
  const opponent: Loaded<UserContestDto> = useRequest(
    getOpponentContestDetail,
    id ? { id, expand } : undefined,
    {
      onSuccess: reply => reply.contest || closeWithError(),
      onFailure: failure => opponent.data || closeWithError(failure.message),
    },
  );
  const { data: other, refresh } = opponent;
  // A new entry has a new ranking, which the lineups loaded before would contradict.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the entry is only a trigger
  useEffect(() => {
    refresh();
    return () => void dispatch(invalidateFetchResult(getOpponentContestDetail));
  }, [entry, refresh, dispatch]);
  useEffect(() => close, [close]);

  if (!entry || !other?.contest || !meLineup || !opponentLineup) return null;
  const latest = (row: ContestParticipantDto) =>
    entry.opponents?.find(current => current.id === row.id) ?? row;
  return (
    <InScreenDialog id={Type} animationType="slide" onRequestClose={close}>
      <View style={styles.page}>
        <View style={styles.top}>
          <Touchable style={styles.bar} onPress={close}>
            <Text style={styles.close}>关闭</Text>
          </Touchable>
          <ComparisonHeading
            own={latest(meLineup)}
            other={latest(opponentLineup)}
            places={entry.contest?.maxParticipant}
          />
        </View>
        <ComparedLineups own={entry} other={other} hideSalary={hideSalary} navigator={navigator} />
      </View>
    </InScreenDialog>
  );
}

ModalLineupComparison.Type = Type;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.card },
  top: { paddingTop: GENERAL_STATUS_BAR_HEIGHT, backgroundColor: colors.dark.card },
  bar: {
    height: NAVBAR_HEIGHT - GENERAL_STATUS_BAR_HEIGHT,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: space.l,
  },
  close: { ...text.body, color: colors.dark.text },
});
