import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useToast } from '@/ui/kit/hooks/useToast';
import { CopyableText } from '@/ui/kit/text/CopyableText';
import { mallColors } from '../look';

type Props = {
  text: string;
  /** On a grey chip, as codes are. */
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
  // A code has no blanks to break at: without this a browser lets it run off the screen.
  text: { flexShrink: 1, minWidth: 0 },
});
