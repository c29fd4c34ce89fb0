import { StyleSheet, Text, View } from 'react-native';
import type { LottoDto } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { lottoColors, lottoText } from '../look';
import { getBestLineupCaption } from '../period';
import { LottoLogo } from '../widgets/LottoLogo';
import { largePosition, NbaPositionsPanel } from '../widgets/NbaPositionsPanel';
import { SalaryFantasyBar } from '../widgets/SalaryFantasyBar';

export const Waiting = ({ lotto }: { lotto: LottoDto }) => (
  <View style={styles.page}>
    <LottoLogo />
    <Text style={lottoText.heading}>{getBestLineupCaption(lotto)}</Text>
    <Text style={styles.notice}>当日16:00公布本期最佳阵容，请耐心等待哟！</Text>
    <NbaPositionsPanel style={styles.positions} playerStyle={largePosition} />
    <SalaryFantasyBar style={styles.sums} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space.s },
  notice: { ...lottoText.body, fontSize: onPhone(13, 14), textAlign: 'center' },
  positions: { alignSelf: 'stretch', marginVertical: space.s },
  sums: { backgroundColor: lottoColors.darkBand },
});
