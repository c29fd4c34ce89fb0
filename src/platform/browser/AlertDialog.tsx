import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import type { AskButton } from '../ask';

export type Question = {
  title: string;
  text?: string;
  buttons: AskButton[];
  answer: (index: number) => void;
};

/** The browser's stand-in for the phones' native alert. */
export function AlertDialog({ question }: { question: Question }) {
  return (
    <Modal transparent animationType="fade" onRequestClose={() => question.answer(-1)}>
      <View style={styles.ground}>
        <View style={styles.card} accessibilityRole="alert" accessibilityViewIsModal>
          {question.title ? <Text style={styles.title}>{question.title}</Text> : null}
          {question.text ? <Text style={styles.text}>{question.text}</Text> : null}
          <View style={[styles.buttons, question.buttons.length === 2 && styles.row]}>
            {question.buttons.map((button, index) => (
              <Pressable
                key={button.text}
                accessibilityRole="button"
                onPress={() => question.answer(index)}
                style={({ pressed }) => [
                  styles.button,
                  question.buttons.length === 2 && styles.half,
                  pressed && styles.pressed,
                ]}
              >
                <Text style={[styles.label, button.style && styles[button.style]]}>
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

// Adapters lie below the kit and can't import its theme.
const alertColors = {
  card: '#FFFFFF',
  title: '#1F2230',
  quiet: '#6A6E86',
  line: '#DEE2EB',
  pressed: '#F6F7FD',
  action: '#2A6EFF',
  destructive: '#F34242',
};

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: { width: 290, borderRadius: 12, overflow: 'hidden', backgroundColor: alertColors.card },
  title: {
    marginTop: 20,
    marginHorizontal: 20,
    fontSize: 17,
    fontWeight: '600',
    textAlign: 'center',
    color: alertColors.title,
  },
  text: {
    marginTop: 8,
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: alertColors.quiet,
  },
  buttons: { marginTop: 20 },
  row: { flexDirection: 'row' },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: alertColors.line,
  },
  half: { flex: 1 },
  pressed: { backgroundColor: alertColors.pressed },
  label: { fontSize: 16, fontWeight: '600', color: alertColors.action },
  cancel: { fontWeight: '400', color: alertColors.quiet },
  destructive: { color: alertColors.destructive },
});
