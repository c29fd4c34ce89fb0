import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { fonts, radius, space } from '@/ui/kit/theme';

type Props = { label: string; isQuiet?: boolean; onPress?: () => void };

/** A black button under a notice, or a white one for the lesser choice. Several share the width. */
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
    borderColor: '#000000',
    borderRadius: radius.m,
    backgroundColor: '#000000',
  },
  quiet: { backgroundColor: '#ffffff' },
  label: { ...fonts.medium, fontSize: 17, letterSpacing: 2, color: '#ffffff' },
  quietLabel: { color: '#000000' },
});
