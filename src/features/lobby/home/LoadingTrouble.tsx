import { StyleSheet, Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getMetaData } from '@/service/endpoints/account';
import { fetchAllConfigFiles } from '@/service/sagaActions';
import { selectIsSignedIn, selectResult } from '@/service/selectors';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, space, TOUCH_TARGET, text } from '@/ui/kit/theme';

/**
 * A retry row, rendered only when the metadata request (pinned contests, tags) has failed. It
 * repeats what the sagas load for the whole app.
 */
export function LoadingTrouble() {
  const dispatch = useDispatch();
  const hasAuthToken = useSelector(selectIsSignedIn);
  const { status } = useSelector(selectResult('getMetaData'));
  if (status !== 'failure') return null;
  const retry = () => {
    dispatch(getMetaData({ hasAuthToken }));
    dispatch(fetchAllConfigFiles());
  };
  return (
    <Touchable style={styles.line} onPress={retry}>
      <Text style={styles.text}>赛事加载失败，点击重试</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    padding: space.s,
    backgroundColor: colors.dark.card,
  },
  text: { ...text.small, color: colors.warning },
});
