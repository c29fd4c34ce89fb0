import { Image, StyleSheet, Text, View } from 'react-native';
import { RoundButton } from '@/ui/kit/buttons/RoundButton';
import { colors, space, text } from '@/ui/kit/theme';

/** Covers the pages while the user is signed out. */
export const SignInPrompt = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.cover}>
    <Image source={require('@/assets/podium.png')} style={styles.picture} />
    <Text style={styles.title}>暂无赛事信息</Text>
    <Text style={styles.hint}>请先登录</Text>
    <RoundButton
      label="登录"
      aria-label="acc-btin-login-2"
      accessibilityHint="登录"
      style={styles.button}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.dark.ground,
  },
  picture: { width: 110, height: 110, resizeMode: 'contain', tintColor: colors.dark.line },
  title: { ...text.heading, marginTop: space.m, color: colors.dark.text },
  hint: { ...text.small, marginTop: space.xs, color: colors.dark.quiet },
  button: { minWidth: 160, marginTop: space.l },
});
