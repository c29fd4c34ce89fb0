import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ALL_LOADED_TEXT } from '@/foundation/constants';
import { Touchable } from '../buttons/Touchable';
import { Spinner } from '../feedback/Spinner';
import { colors, space, TOUCH_TARGET, text } from '../theme';

type Ground = 'dark' | 'light';

export function Waiting({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.waiting, style]}>
      <Spinner size={28} />
    </View>
  );
}

export function FootNote({ ground, note }: { ground: Ground; note: string }) {
  return <Text style={[styles.line, { color: colors[ground].quiet }]}>{note}</Text>;
}

export function AllLoaded({ ground }: { ground: Ground }) {
  return <FootNote ground={ground} note={ALL_LOADED_TEXT} />;
}

export function MoreFailed({ ground, onRetry }: { ground: Ground; onRetry: () => void }) {
  return (
    <Touchable style={styles.retry} onPress={onRetry}>
      <Text style={[text.small, { color: colors[ground].quiet }]}>加载失败，点击重试</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', justifyContent: 'center', padding: space.m },
  line: { ...text.small, textAlign: 'center', paddingVertical: space.m },
  retry: { minHeight: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
});
