import { Image, StyleSheet, Text, View } from 'react-native';
import type { CombiAnswer, CombiQuestion } from '@/foundation/records';
import { GuessGameIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { combiColors } from './combiColors';

type Props = {
  answer: CombiAnswer;
  correctAnswerId: CombiQuestion['correctAnswerId'];
  isPicked: boolean;
  onPress: () => void;
};

const BUTTON_HEIGHT = ws(115);

const marks = {
  missed: { label: '正确答案', render: () => GuessGameIcons.getAnswerCorrect(BUTTON_HEIGHT - 10) },
  wrong: {
    label: '答错',
    render: () => <View style={styles.disc}>{GuessGameIcons.getAnswerIncorrect(ws(61))}</View>,
  },
  picked: { label: undefined, render: () => GuessGameIcons.getAnswerCheck(ws(72), ws(63)) },
  free: {
    label: undefined,
    render: () => <View style={styles.free}>{GuessGameIcons.getAnswerUncheck(ws(61))}</View>,
  },
};

function markOf({ answer, correctAnswerId, isPicked }: Props) {
  if (typeof correctAnswerId !== 'number') return isPicked ? marks.picked : marks.free;
  if (answer.answerId === correctAnswerId) return isPicked ? marks.picked : marks.missed;
  return isPicked ? marks.wrong : undefined;
}

/** One answer to a question of a combination. */
export function AnswerCell(props: Props) {
  const { title, contentText, contentImageUrl } = props.answer;
  const mark = markOf(props);
  return (
    <Touchable
      role="radio"
      aria-checked={props.isPicked}
      aria-label={[title, mark?.label].filter(Boolean).join('，')}
      style={styles.cell}
      onPress={props.onPress}
    >
      <View style={styles.content}>
        {contentImageUrl ? (
          <>
            {/* Cropping would cut a logo, so a blurred copy fills the space around the picture. */}
            <Image
              source={{ uri: contentImageUrl }}
              blurRadius={20}
              style={[StyleSheet.absoluteFill, styles.backdrop]}
            />
            <Image source={{ uri: contentImageUrl }} resizeMode="contain" style={styles.picture} />
          </>
        ) : null}
        {contentText ? (
          <Text numberOfLines={3} style={[styles.text, !!contentImageUrl && styles.onPicture]}>
            {contentText}
          </Text>
        ) : null}
        {contentText || contentImageUrl ? null : GuessGameIcons.getQIcon(ws(72))}
      </View>
      <View style={[styles.button, mark === marks.missed && styles.missed]}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {mark?.render()}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: ws(320),
    height: ws(322),
    borderWidth: 2,
    borderColor: colors.light.line,
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.light.card,
  },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.s,
    overflow: 'hidden',
  },
  backdrop: { opacity: 0.3 },
  picture: { position: 'absolute', top: space.s, right: 0, bottom: space.s, left: 0 },
  text: {
    ...fonts.medium,
    fontSize: onPhone(13, 15),
    textAlign: 'center',
    color: colors.light.text,
  },
  // The dark background keeps white text readable on a light picture.
  onPicture: {
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.s,
    overflow: 'hidden',
    color: colors.onAction,
    backgroundColor: colors.veil,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BUTTON_HEIGHT,
    paddingLeft: space.m,
    paddingRight: ws(14),
    backgroundColor: combiColors.violet,
  },
  missed: { backgroundColor: combiColors.missed },
  title: { ...fonts.semibold, flex: 1, fontSize: onPhone(13, 15), color: colors.onAction },
  disc: { padding: 2, borderRadius: radius.round, backgroundColor: colors.light.card },
  free: { marginRight: ws(7) },
});
