import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/kit/theme';

export const RedDot = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View accessible aria-label="有新消息" style={[styles.dot, style]} />
);

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: 8, height: 8, borderRadius: 4, backgroundColor: colors.bad },
});
