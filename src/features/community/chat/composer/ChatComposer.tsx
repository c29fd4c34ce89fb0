import { useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { fieldFocus } from '@/ui/kit/theme';
import { TEXT_LENGTH_MAX } from '../protocol';

export const MIN_COMPOSER_HEIGHT = 41;
/** The input is this much taller than its `composerHeight`. */
export const COMPOSER_SLACK = 3;

type Size = { width: number; height: number };

type Props = {
  text?: string;
  placeholder?: string;
  composerHeight?: number;
  multiline?: boolean;
  textInputStyle?: StyleProp<TextStyle>;
  /** Spread last, so they override the other props. */
  textInputProps?: TextInputProps;
  textInputAutoFocus?: boolean;
  keyboardAppearance?: TextInputProps['keyboardAppearance'];
  onTextChanged?: (text: string) => void;
  /** Called only when the content size has changed. */
  onInputSizeChanged?: (size: Size) => void;
};

/** The chat's text input. */
export function ChatComposer(props: Props) {
  const { text = '', placeholder, composerHeight = MIN_COMPOSER_HEIGHT, multiline = true } = props;
  const lastSize = useRef<Size>(undefined);

  function reportSize(size?: Size) {
    const last = lastSize.current;
    if (!size || (size.width === last?.width && size.height === last.height)) return;
    lastSize.current = size;
    requestAnimationFrame(() => props.onInputSizeChanged?.(size));
  }

  return (
    <TextInput
      value={text}
      aria-label={text || placeholder}
      placeholder={placeholder}
      placeholderTextColor="#C8CBD9"
      autoCapitalize="none"
      autoCorrect={false}
      autoFocus={props.textInputAutoFocus}
      maxLength={TEXT_LENGTH_MAX}
      multiline={multiline}
      enablesReturnKeyAutomatically
      keyboardAppearance={props.keyboardAppearance ?? 'default'}
      underlineColorAndroid="transparent"
      style={[styles.field, props.textInputStyle, { height: composerHeight + COMPOSER_SLACK }]}
      onChangeText={props.onTextChanged}
      onContentSizeChange={event => reportSize(event.nativeEvent.contentSize)}
      {...props.textInputProps}
    />
  );
}

const styles = StyleSheet.create({ field: { fontSize: 16, lineHeight: 18, ...fieldFocus } });
