import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { askToConfirm } from '@/platform/askToConfirm';
import { selectUserInfo } from '@/service/selectors';
import { showShareLineup } from '@/service/state/popupUI';
import { NavBar } from '@/shell/navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { colors } from '@/ui/kit/theme';
import { EntryLineup } from './EntryLineup';
import type { EditorProps } from './types';
import type { LineupEditing } from './useLineupEditing';

/** The view that both lineup editors share: it shows, shares and edits an entry's lineup. */
export function EditableUserContestView(props: EditorProps & { editing: LineupEditing }) {
  const { navigator, title = '阵容详情', editing } = props;
  const dispatch = useDispatch();
  const { nick } = useSelector(selectUserInfo);
  const { entry, changes, hasFailed, fetchDetail } = editing;

  const confirmDiscard = async (action: () => void) => {
    const question = '确认继续？已修改内容将不做保存。';
    if (!changes.length || (await askToConfirm(question, { isDestructive: true }))) action();
  };
  const goBack = () => confirmDiscard(() => navigator.pop());
  useNavigatorEvent(navigator, event => handleAndroidBack(event, goBack));

  return (
    <View style={styles.page}>
      <NavBar navigator={navigator} title={title} backConfirm={goBack} />
      {entry ? (
        <EntryLineup
          {...props}
          entry={entry}
          onCancel={() => confirmDiscard(editing.end)}
          onShare={lineup =>
            dispatch(
              showShareLineup({
                visible: true,
                sportsId: entry.sportsId,
                nick,
                lineup,
                useRealMap: true,
                ...entry.shared,
              }),
            )
          }
        />
      ) : null}
      {!entry && hasFailed ? <RetryView ground="light" onRetry={fetchDetail} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.light.card } });
