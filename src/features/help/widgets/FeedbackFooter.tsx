/*
 * Shows two faces for rating a help page and a link for further feedback. A press locks the
 * footer, marks the face and sends the rating under the current route's name. Success replaces the
 * faces with a thank-you, while a failure unlocks them for another try. The lock is kept twice: in
 * a ref that works at once, and in state that drives the look.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { sendFeedbacks } from '@/service/endpoints/account';
import { selectCurrentRoute } from '@/service/selectors';
import { useSubmit } from '@/shell/screen/useSubmit';
import { CheckMarkInCircleThin } from '@/ui/icons/marks';
import { ReactionIcons } from '@/ui/icons/reactions';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius, space, text, touchSlop } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

/**
 * `face` is both the key into `ReactionIcons` and part of the text sent, so changing it changes
 * the message as well.
 */
const answers = [
  { face: 'Smile', label: '已解决', score: '+1' },
  { face: 'Frown', label: '未解决', score: '-1' },
] as const;

type Answer = (typeof answers)[number];

const BUTTON = ws(130);
const GREY = '#A1A4B7';
/**
 * Spread into the face as props, so both variants must have the same three keys.
 */
const chosenFace = { color: '#696865', fill: '#FFD874', border: '#FFD874' };
const plainFace = { color: '#C4C7DB', fill: colors.light.card, border: '#C4C7DB' };

/** Asks whether the page helped. The user can send one rating per visit. */
export function FeedbackFooter({ onMore }: { onMore: () => void }) {
  const routeName = useSelector(selectCurrentRoute).name;
  // Undefined means that nothing is chosen, and both buttons are enabled.
  const [chosen, setChosen] = useState<Answer>();
  const [showSuccess, setShowSuccess] = useState(false);
  // A second tap can come before the next render.
  const hasChosen = useRef(false);
  const { send } = useSubmit(sendFeedbacks, {
    onDone: () => setShowSuccess(true),
    // Both halves of the lock must be released: the ref would make `choose` return early, and the
    // state would keep the buttons disabled. After a success neither is reset, so no second rating
    // can follow.
    onFailed: () => {
      hasChosen.current = false;
      setChosen(undefined);
    },
  });

  const choose = (answer: Answer) => {
    // The check and the set happen in the same call, before any render, so the first press wins.
    if (hasChosen.current) return;
    hasChosen.current = true;
    setChosen(answer);
    const { face, label, score } = answer;
    // On the route AboutCoin, the first answer sends "AboutCoin: Smile 已解决: +1".
    send({ contactInfo: '', feedbacks: `${routeName}: ${face} ${label}: ${score}` });
  };

  // The chosen face is found by identity, which works because `chosen` holds one of the objects
  // from `answers`, not a copy.
  const renderAnswer = (answer: Answer) => {
    const Face = ReactionIcons[answer.face];
    return (
      <Touchable
        key={answer.face}
        disabled={!!chosen}
        style={styles.answer}
        onPress={() => choose(answer)}
      >
        <View style={styles.face}>
          <Face width={0.6 * BUTTON} {...(answer === chosen ? chosenFace : plainFace)} />
        </View>
        <Text style={styles.label}>{answer.label}</Text>
      </Touchable>
    );
  };

  return (
    <View>
      <View style={styles.answers}>
        {showSuccess ? (
          <View role="status" style={styles.thanks}>
            <CheckMarkInCircleThin width={24} />
            <Text style={[styles.label, text.body]}>感谢你的评价</Text>
          </View>
        ) : (
          answers.map(renderAnswer)
        )}
      </View>
      <Touchable hitSlop={touchSlop(200, 30)} style={styles.more} onPress={onMore}>
        <Text style={styles.label}>
          更多建议反馈<Text style={styles.link}>请告诉我们</Text>
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * `minHeight` holds the space when the short thank-you line replaces the tall faces, so the link
 * below doesn't jump up.
 */
const styles = StyleSheet.create({
  answers: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    minHeight: ws(230),
  },
  answer: { alignItems: 'center', gap: 7 },
  face: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.light.card,
  },
  label: { ...text.small, color: GREY },
  thanks: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  more: {
    alignSelf: 'center',
    justifyContent: 'center',
    height: 30,
    marginVertical: 25,
    paddingHorizontal: space.l,
    borderRadius: 15,
    backgroundColor: colors.light.card,
  },
  link: { color: colors.hues.azure },
});
