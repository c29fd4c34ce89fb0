import { StyleSheet, View } from 'react-native';
import { generateContestName } from '@/foundation/contestRules';
import { getUserContestDetail } from '@/service/endpoints/userContests';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { colors } from '@/ui/kit/theme';
import { ENTRY_FIELDS } from '../entryFields';
import { EntryPages } from './EntryPages';
import { LiveFooter } from './LiveFooter';
import { ModalContestSetting } from './ModalContestSetting';
import { ModalLineupComparison } from './ModalLineupComparison';

/** One entry of a contest that has started: its lineup's points, and the ranking. */
export function LiveContest(props: ScreenProps<'MyContests.LiveContest'>) {
  const { id, navigator, jump, toggleModal } = props;
  // A cached response could be older than the row that opened this screen.
  const fields = { id, expand: ENTRY_FIELDS, refreshing: true };
  const request = useRequest(getUserContestDetail, fields, { reloadOnReturn: true });
  const { data: entry, status, reload } = request;
  const contest = entry?.contest;

  return (
    <View style={styles.page}>
      <NavBar
        navigator={navigator}
        title={props.title || generateContestName(contest)}
        renderRightButton={() =>
          contest && (
            <NavRightButton
              Type={ModalContestSetting.Type}
              onPress={() => toggleModal(ModalContestSetting.Type)}
            />
          )
        }
      />
      <Loadable
        status={status}
        hasData={!!contest}
        ground="light"
        empty="暂无数据"
        onRetry={reload}
      >
        {contest ? (
          <>
            <EntryPages entry={entry} contest={contest} navigator={navigator} jump={jump} />
            <LiveFooter entry={entry} contest={contest} jump={jump} />
            <ModalContestSetting contest={contest} />
            <ModalLineupComparison entry={entry} navigator={navigator} />
          </>
        ) : null}
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.light.card } });
