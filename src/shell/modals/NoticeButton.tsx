import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, radius, space } from '@/ui/kit/theme';

type Props = { label: string; isQuiet?: boolean; onPress?: () => void };

/** A notice's button: black, or white with `isQuiet`. Several buttons share the row's width. */
export const NoticeButton = ({ label, isQuiet, onPress }: Props) => (
  <Touchable style={[styles.button, isQuiet && styles.quiet]} onPress={onPress}>
    <Text numberOfLines={1} style={[styles.label, isQuiet && styles.quietLabel]}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 54,
    paddingHorizontal: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.black,
    borderRadius: radius.m,
    backgroundColor: colors.black,
  },
  quiet: { backgroundColor: colors.light.card },
  label: { ...fonts.medium, fontSize: 17, letterSpacing: 2, color: colors.dark.text },
  quietLabel: { color: colors.black },
});
