import { memo, type Ref } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
} from 'react-native';
import { colors, fieldFocus, space } from '@/ui/kit/theme';

type Props = {
  ref?: Ref<TextInput>;
  textModeInput: string;
  textModePlaceholder?: string;
  textInputLengthMax?: number;
  textInputStyle?: StyleProp<TextStyle>;
  editable?: boolean;
  onFocusChanged?: (hasFocus: boolean) => void;
  onTextInputChanged: (text: string) => void;
};

/** The field for a comment. It grows with its lines as far as the host's style allows. */
export const ReplyInput = memo(function ReplyInput(props: Props) {
  return (
    <View style={styles.row}>
      <TextInput
        ref={props.ref}
        multiline
        aria-label="评论内容"
        value={props.textModeInput}
        placeholder={props.textModePlaceholder}
        placeholderTextColor={colors.disabled}
        maxLength={props.textInputLengthMax}
        editable={props.editable}
        selectionColor={colors.accent}
        underlineColorAndroid="transparent"
        style={[styles.field, growing, props.textInputStyle]}
        onFocus={() => props.onFocusChanged?.(true)}
        onBlur={() => props.onFocusChanged?.(false)}
        onChangeText={props.onTextInputChanged}
      />
    </View>
  );
});

/** Makes a browser's textarea grow with its text, as native inputs already do. */
const growing = (Platform.OS === 'web' ? { fieldSizing: 'content' } : {}) as TextStyle;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: space.xs },
  field: { flex: 1, minWidth: 0, ...fieldFocus },
});
