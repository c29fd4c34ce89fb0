import { Pressable, StyleSheet, Text } from 'react-native';
import { getSimplifiedName } from '@/foundation/textWidth';
import { ask } from '@/platform/ask';
import { useCopy } from '@/ui/kit/hooks/useCopy';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { splitAtLinks } from './splitAtLinks';

/** The length of the excerpt that titles the copy dialog, in half-width characters. */
const EXCERPT_WIDTH = 48;

/** A speech bubble. Links are only styled, never opened; a long press offers to copy the text. */
export function MessageText({ text, isOwn }: { text: string; isOwn: boolean }) {
  const copy = useCopy();

  async function offerCopy() {
    const choice = await ask(getSimplifiedName(text, EXCERPT_WIDTH) ?? '', undefined, [
      { text: '复制' },
      { text: '取消', style: 'cancel' },
    ]);
    if (choice === 0) await copy(text);
  }

  return (
    <Pressable
      accessibilityHint="长按复制"
      style={[styles.bubble, isOwn ? styles.own : styles.others]}
      onLongPress={offerCopy}
    >
      <Text style={styles.text}>
        {splitAtLinks(text).map(({ start, words, isLink }) =>
          isLink ? (
            <Text key={start} style={styles.link}>
              {words}
            </Text>
          ) : (
            words
          ),
        )}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.l,
  },
  own: { borderTopRightRadius: radius.s, backgroundColor: '#DCE8FF' },
  others: { borderTopLeftRadius: radius.s, backgroundColor: colors.light.card },
  text: { ...fonts.regular, fontSize: 15, lineHeight: 22, color: colors.light.text },
  link: { color: '#686C7C', textDecorationLine: 'underline' },
});
