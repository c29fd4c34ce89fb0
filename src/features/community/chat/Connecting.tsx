import { StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/ui/kit/feedback/Spinner';
import { colors, space, text } from '@/ui/kit/theme';

export const Connecting = () => (
  <View style={styles.page}>
    <Spinner color={colors.action} />
    <Text style={styles.label}>连接中...</Text>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    backgroundColor: colors.light.ground,
  },
  label: { ...text.body, color: colors.light.quiet },
});
