import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { typedText } from '@/foundation/textWidth';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ChatComposer, COMPOSER_SLACK, MIN_COMPOSER_HEIGHT } from './ChatComposer';

type Props = {
  text: string;
  onTextChanged: (text: string) => void;
  /** Called with the trimmed text, which is never empty. */
  onSend: (text: string) => void;
};

/** The height of four lines of text. */
const MAX_COMPOSER_HEIGHT = 95;

/** The composer, which grows with its text, and the send button. */
export function InputBar({ text: draft, onTextChanged, onSend }: Props) {
  const [textHeight, setTextHeight] = useState(0);
  const wanted = draft ? textHeight - COMPOSER_SLACK : 0;
  const message = typedText(draft).trim();
  return (
    <View style={styles.bar}>
      <View style={styles.frame}>
        <ChatComposer
          text={draft}
          placeholder="说点什么..."
          composerHeight={Math.min(Math.max(wanted, MIN_COMPOSER_HEIGHT), MAX_COMPOSER_HEIGHT)}
          textInputStyle={styles.field}
          onTextChanged={onTextChanged}
          onInputSizeChanged={size => setTextHeight(size.height)}
        />
      </View>
      <Touchable
        disabled={!message}
        style={[styles.send, !message && styles.idle]}
        onPress={() => onSend(message)}
      >
        <Text style={styles.sendLabel}>发送</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space.s,
    paddingTop: space.s,
    paddingHorizontal: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
  },
  frame: { flex: 1, borderWidth: 1, borderRadius: radius.l, borderColor: colors.light.line },
  field: {
    paddingHorizontal: space.m,
    paddingTop: 13,
    paddingBottom: 13,
    color: colors.light.text,
  },
  send: {
    minWidth: 64,
    height: TOUCH_TARGET + 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.l,
    backgroundColor: colors.action,
  },
  idle: { backgroundColor: colors.disabled },
  sendLabel: { ...text.heading, color: colors.onAction },
});
