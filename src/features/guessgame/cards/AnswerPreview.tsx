import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { width } from '@/foundation/constants';
import { getSimplifiedName } from '@/foundation/helpers';
import type { CombiAnswer } from '@/foundation/records';
import { GuessGameIcons } from '@/ui/icons';
import { ImageInCircle } from '@/ui/kit/pictures/ImageInCircle';
import { colors, fonts, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { isNumeric, isSameId } from '../rules';

type Props = {
  answer: CombiAnswer;
  /** When set, an answer with another id is marked as wrong. */
  correctAnswerId?: number | null;
  imageCircleDiameter?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** An answer of a combination as a round picture over its title. */
export function AnswerPreview(props: Props) {
  const { answer, correctAnswerId, imageCircleDiameter: circleDiameter = ws(81) } = props;
  const { answerId, title, contentImageUrl: uri } = answer;
  const isWrong = isNumeric(correctAnswerId) && !isSameId(correctAnswerId, answerId);
  return (
    <View style={[styles.column, props.style]}>
      <View>
        {uri ? (
          <ImageInCircle source={{ uri }} styleCustom={{ circleDiameter, resizeMode: 'cover' }} />
        ) : (
          GuessGameIcons.getAnswerTextIcon(ws(81))
        )}
        {isWrong ? (
          <View accessible role="img" aria-label="答错" style={styles.cross}>
            {GuessGameIcons.getAnswerIncorrect(16, colors.light.card)}
          </View>
        ) : null}
      </View>
      {title ? (
        <Text numberOfLines={1} style={[styles.title, props.textStyle]}>
          {getSimplifiedName(title, 12)}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { minWidth: width * 0.23, alignItems: 'center', justifyContent: 'center', gap: space.xs },
  cross: { position: 'absolute', top: -2, right: -8 },
  title: { ...fonts.regular, fontSize: 12, color: colors.light.text },
});
