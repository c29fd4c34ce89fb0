import { StyleSheet } from 'react-native';
import { width } from '@/foundation/constants';
import { getEarliestStartTimeForAllSports } from '@/service/endpoints/community';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import type { RadioButtonItem } from '@/ui/kit/forms/RadioButtonGroup';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, space } from '@/ui/kit/theme';
import { SportsSectionPicker } from './SportsSectionPicker';
import { withStartTimes } from './startTimes';

/** The first step of a head-to-head match: picking the league. */
export function SportsEntry({ sportsId, jump }: ScreenProps<'Lobby.SportsEntry'>) {
  const { data, status, reload } = useRequest(
    getEarliestStartTimeForAllSports,
    {},
    { keepResult: true },
  );

  const open = ({ value }: RadioButtonItem<number>) => {
    if (value) jump('Lobby.MatchMake', { sportsId: value, isHeadToHead: true });
  };

  // Without the start times every league would be disabled, so offer a retry instead.
  if (!data && status === 'failure') return <RetryView onRetry={reload} style={styles.page} />;
  return (
    <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
      <SportsSectionPicker
        sportsId={sportsId}
        transformButtonFunc={withStartTimes(data?.gamesGroupings)}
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
