import { StyleSheet, Text, View } from 'react-native';
import { colors, radius, text } from '@/ui/kit/theme';
import { CommunityConstants } from '../../constants';

/** Shows how many characters are left for the body. It floats over the editor's corner. */
export function WordCount({ contentLength }: { contentLength: number }) {
  const left = CommunityConstants.POST_BODY_LENGTH_MAX - contentLength;
  return (
    <View pointerEvents="none" style={[styles.badge, left < 0 && styles.over]}>
      <Text style={styles.label}>{left < 0 ? '已超过字数' : `还剩${left}个字`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 10,
    bottom: 5,
    width: 120,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.disabled,
  },
  over: { backgroundColor: colors.bad },
  label: { ...text.small, color: colors.onAction },
});
