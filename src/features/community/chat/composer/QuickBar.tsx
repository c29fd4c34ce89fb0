import { StyleSheet, View } from 'react-native';
import { emojiQuickBtn, expandQuickBtn, shrinkQuickBtn } from '@/ui/icons/chat';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { TOUCH_TARGET } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

/** A button is rendered only if its handler is given. */
type Props = { onEmojiPress?: () => void; expanded: boolean; onExpandPress?: () => void };

/** The row of icon buttons under the composer. */
export const QuickBar = ({ onEmojiPress, expanded, onExpandPress }: Props) => (
  <View style={styles.bar}>
    {onEmojiPress ? (
      <Touchable aria-label="表情" style={styles.button} onPress={onEmojiPress}>
        {emojiQuickBtn({})}
      </Touchable>
    ) : null}
    {onExpandPress ? (
      <Touchable
        aria-label={expanded ? '缩小聊天' : '全屏聊天'}
        style={styles.button}
        onPress={onExpandPress}
      >
        {expanded ? shrinkQuickBtn({}) : expandQuickBtn({})}
      </Touchable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'flex-end', height: TOUCH_TARGET },
  button: { justifyContent: 'center', paddingHorizontal: ws(28) },
});
