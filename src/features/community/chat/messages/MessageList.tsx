import { memo, type Ref, useCallback } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import type { Jump } from '@/shell/navigation/routes';
import { colors, space, text } from '@/ui/kit/theme';
import type { ChatRow } from '../useChat';
import { MessageRow } from './MessageRow';

type Props = { ref?: Ref<FlatList<ChatRow>>; rows: ChatRow[]; jump: Jump };

/** Keeps the scroll position when a message arrives. Browsers have scroll anchoring built in. */
const scrollAnchoring = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

/** The room's messages with the newest at the bottom. Only those near the window are mounted. */
export const MessageList = memo(function MessageList({ ref, rows, jump }: Props) {
  const renderRow = useCallback(
    ({ item }: { item: ChatRow }) => (
      <MessageRow message={item.message} isOwn={item.isOwn} jump={jump} />
    ),
    [jump],
  );
  if (rows.length === 0) {
    return (
      <View style={[styles.list, styles.empty]}>
        <Text style={styles.emptyText}>还没有人发言，来聊两句吧</Text>
      </View>
    );
  }
  return (
    <FlatList
      ref={ref}
      inverted
      role="list"
      aria-label="聊天记录"
      data={rows}
      renderItem={renderRow}
      windowSize={5}
      maintainVisibleContentPosition={scrollAnchoring}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.light.ground },
  content: { paddingVertical: space.s },
  empty: { alignItems: 'center', justifyContent: 'center' },
  emptyText: { ...text.body, color: colors.light.quiet },
});
