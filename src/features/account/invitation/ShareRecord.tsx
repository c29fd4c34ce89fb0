import { useCallback } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { InviteeDto } from '@/foundation/records';
import { getShareInfo } from '@/service/endpoints/user';
import { selectResult } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import { colors, fonts, space } from '@/ui/kit/theme';
import { InviteeRow } from './InviteeRow';

const selectShareInfo = selectResult('getShareInfo');
const keyOf = (_invitee: InviteeDto, index: number) => String(index);

/**
 * Lists the friends whom the user has invited, from the response that the invitation page loaded.
 */
export function ShareRecord({ jump }: ScreenProps<'Setting.ShareRecord'>) {
  const dispatch = useDispatch();
  const { payload, status } = useSelector(selectShareInfo);
  const invitees = payload?.inviteeList;
  const renderItem = useCallback(
    ({ item }: { item: InviteeDto }) => <InviteeRow invitee={item} jump={jump} />,
    [jump],
  );
  if (!payload && status && status !== 'success') {
    const retry = () => dispatch(getShareInfo({ disableLoadingMask: true }));
    return <Loadable status={status} hasData={false} onRetry={retry} empty={null} ground="light" />;
  }
  if (!invitees?.length) {
    return (
      <View style={styles.empty}>
        <Text style={styles.emptyText}>你还未邀请过好友</Text>
        <Image
          source={require('@/assets/no-data-memberlist.png')}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
    );
  }
  return (
    <ExListView
      mode={ExListViewMode.Local}
      ground="light"
      dataSource={invitees}
      pageSize={20}
      initialNumToRender={20}
      paginationAllLoadedView={<View />}
      keyExtractor={keyOf}
      renderItem={renderItem}
    />
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: space.xl, marginTop: 120 },
  emptyText: { ...fonts.thin, fontSize: 16, color: colors.light.text },
  picture: { width: 100, height: 100 },
});
