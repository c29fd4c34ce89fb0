import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';
import { hs, ws } from '@/ui/kit/units';
import { getPredictionMatchUp, type MatchUp } from './getPredictionMatchUp';

type Props = Omit<MatchUp, 'onSelectPlayer'> & { vsStyle?: StyleProp<TextStyle> };

/** The sides of a guess game in a row, with "vs" or the question's own delimiter between them. */
export function PredictionMatchUp({ vsStyle, ...matchUp }: Props) {
  const { horizontal, useDarkTheme } = matchUp;
  const pieces = getPredictionMatchUp(matchUp);
  const [left, right, delimiter] = pieces;
  if (pieces.length === 1) {
    return <View style={[styles.row, horizontal && styles.fromLeft]}>{left}</View>;
  }
  if (!left || !right) return <View />;
  return (
    <View style={[styles.row, horizontal && styles.middle]}>
      {left}
      <Text
        style={[styles.vs, !horizontal && styles.atLogos, useDarkTheme && styles.onDark, vsStyle]}
      >
        {delimiter || 'vs'}
      </Text>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center' },
  fromLeft: { alignItems: 'center', justifyContent: 'flex-start' },
  middle: { alignItems: 'center' },
  vs: { ...fonts.numberBold, marginHorizontal: ws(5), fontSize: 13, color: colors.light.text },
  atLogos: { marginHorizontal: ws(10), marginTop: hs(45) - 5 },
  onDark: { color: colors.dark.text },
});
