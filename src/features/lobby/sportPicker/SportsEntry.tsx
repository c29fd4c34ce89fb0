import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { width } from '@/foundation/constants';
import { getEarliestStartTimeForAllSports } from '@/service/endpoints/community';
import { selectResult } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import type { RadioButtonItem } from '@/ui/kit/forms/RadioButtonGroup';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, space } from '@/ui/kit/theme';
import { SportsSectionPicker } from './SportsSectionPicker';
import { withStartTimes } from './startTimes';

/** The first step to a match of two: which league? */
export function SportsEntry({ sportsId, jump }: ScreenProps<'Lobby.SportsEntry'>) {
  const dispatch = useDispatch();
  const { status, payload } = useSelector(selectResult('getEarliestStartTimeForAllSports'));
  const load = useCallback(() => {
    dispatch(getEarliestStartTimeForAllSports());
  }, [dispatch]);
  useEffect(load, [load]);

  const open = ({ value }: RadioButtonItem<number>) => {
    if (value) jump('Lobby.MatchMake', { sportsId: value, isHeadToHead: true });
  };

  // Without the start times no league could be chosen.
  if (status === 'failure') return <RetryView onRetry={load} style={styles.page} />;
  return (
    <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
      <SportsSectionPicker
        sportsId={sportsId}
        transformButtonFunc={withStartTimes(payload?.gamesGroupings)}
        onPressHandler={open}
        style={styles.picker}
      />
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.dark.ground },
  content: { paddingVertical: space.m },
  picker: { width },
});
