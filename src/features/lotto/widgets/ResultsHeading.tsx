import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { LottoDto } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { lottoText } from '../look';
import { getBestLineupCaption } from '../period';
import { LottoLogo } from './LottoLogo';

type Props = { lotto: LottoDto; captionStyle?: StyleProp<TextStyle> };

export const ResultsHeading = ({ lotto, captionStyle }: Props) => (
  <View style={styles.heading}>
    <View style={styles.row}>
      <LottoLogo units={102} />
      <Text style={styles.title}>本期中奖用户</Text>
    </View>
    <Text style={[lottoText.heading, captionStyle]}>{getBestLineupCaption(lotto)}</Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: space.xs, paddingVertical: space.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { ...lottoText.heading, fontSize: 24, lineHeight: 34 },
});
