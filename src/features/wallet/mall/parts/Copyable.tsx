import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useToast } from '@/ui/kit/hooks/useToast';
import { CopyableText } from '@/ui/kit/text/CopyableText';
import { mallColors } from '../look';

type Props = {
  text: string;
  /** Shows the text on a grey chip, as for redemption codes. */
  isChip?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function Copyable({ text, isChip, style, textStyle }: Props) {
  const toast = useToast();
  return (
    <CopyableText
      text={text}
      style={[isChip && styles.chip, style]}
      textStyle={[styles.text, textStyle]}
      toggleErrorInfo={info => toast(info.text)}
    />
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: mallColors.chip,
  },
  // A code has no spaces to wrap at, so without this it overflows the screen in a browser.
  text: { flexShrink: 1, minWidth: 0 },
});
