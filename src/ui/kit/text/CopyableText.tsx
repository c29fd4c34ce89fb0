import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { copyToClipboard } from '@/foundation/appUtils';
import { Touchable } from '../buttons/Touchable';

type Props = {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  toggleErrorInfo: (info: { text: string; visible: boolean }) => void;
};

/** A text that is copied on a tap. A toast reports success or failure. */
export const CopyableText = memo(function CopyableText(props: Props) {
  const { text, textStyle, style, toggleErrorInfo } = props;
  return (
    <Touchable
      accessibilityHint="点击复制"
      style={[styles.row, style]}
      onPress={() => copyToClipboard(text, toggleErrorInfo)}
    >
      <Text style={textStyle}>{text}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'stretch' },
});
