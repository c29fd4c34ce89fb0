import { useCallback } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { MessageDto } from '@/foundation/records';
import { getNotification } from '@/service/endpoints/news';
import type { ScreenProps } from '@/shell/navigation/routes';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { ExListView } from '@/ui/kit/list/ExListView';
import { colors, space, text } from '@/ui/kit/theme';
import { NotificationItem } from './NotificationItem';

const keyOf = (message: MessageDto, index: number) => String(message.uniqueId ?? index);

export function NotificationCenter({ jump }: ScreenProps<'Setting.NotificationCenter'>) {
  const pages = usePagedRequest(getNotification, { pageSize: 12, refreshing: true }, rows => rows);
  const renderItem = useCallback(
    ({ item }: { item: MessageDto }) => <NotificationItem message={item} jump={jump} />,
    [jump],
  );
  return (
    <ExListView
      {...pages}
      ground="light"
      refreshable={false}
      keyExtractor={keyOf}
      renderItem={renderItem}
      noDataView={<Text style={styles.empty}>没有数据</Text>}
    />
  );
}

const styles = StyleSheet.create({
  empty: {
    ...text.small,
    marginTop: 3 * space.xxl,
    textAlign: 'center',
    color: colors.light.quiet,
  },
});
