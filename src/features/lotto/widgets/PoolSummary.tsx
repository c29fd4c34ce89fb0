import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { LottoDto } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { lottoText } from '../look';
import { PrizePool } from './PrizePool';

type Props = { lotto: LottoDto; style?: StyleProp<ViewStyle> };

/** The accumulated pool and the number of entrants. */
export const PoolSummary = ({ lotto, style }: Props) => (
  <View style={[styles.summary, style]}>
    <Text style={lottoText.heading}>本期累积奖池</Text>
    <PrizePool prize={lotto.totalPrize} />
    <Text style={lottoText.body}>已有{lotto.curParticipant ?? 0}人参赛</Text>
  </View>
);

const styles = StyleSheet.create({ summary: { alignItems: 'center', gap: space.s } });
