import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PredictionDto } from '@/foundation/records';
import { ContestRule } from '@/ui/kit/contest/rules/ContestRule';
import { colors } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { combiColors } from './combiColors';

type Props = { prediction?: PredictionDto; style?: StyleProp<ViewStyle> };

/** The violet header of the combination screens: fee, participants, prize pool and start time. */
export function CombiRule({ prediction, style }: Props) {
  return (
    <ContestRule
      startTime={prediction?.startTime}
      entryFee={prediction?.entryFee}
      entryFeeTypesSet={prediction?.entryFeeTypesSet}
      curParticipant={prediction?.curParticipant}
      totalPrize={prediction?.currentTotalPrizePool}
      rewardTypeName={prediction?.rewardType?.name}
      textColor={colors.onAction}
      style={[styles.band, style]}
    />
  );
}

const styles = StyleSheet.create({
  band: { minHeight: ws(180), backgroundColor: combiColors.violet },
});
