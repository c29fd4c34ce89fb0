import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/ui/kit/theme';
import { lottoText } from '../look';
import { LottoLogo } from '../widgets/LottoLogo';

/** The logo and slogan. They also render while the period is loading. */
export const Pitch = ({ basePrize }: { basePrize?: number }) => (
  <View style={styles.pitch}>
    <LottoLogo />
    {basePrize === undefined ? null : (
      <Text style={lottoText.heading}>初始奖池{basePrize}金币</Text>
    )}
    <Text style={styles.promise}>
      {'参与人数越多，奖池累积越高，上不封顶\n每一期奖池无限叠加，直到有人获奖为止'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pitch: { alignItems: 'center', gap: space.xs },
  promise: { ...lottoText.small, textAlign: 'center' },
});
