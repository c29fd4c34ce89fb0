import { Text, View } from 'react-native';
import { ContestRewardType } from '@/foundation/codes/contests';
import { getRewardMark } from '@/ui/kit/contest/tables/rewardMark';
import { colors, fonts } from '@/ui/kit/theme';
import { rowStyles } from './rowStyles';

type Props = { amount: number; typeId?: number; fontSize: number };

/** A prize amount with its currency icon. Both are grey for zero. */
export function Reward({ amount, typeId, fontSize }: Props) {
  const color = typeId === ContestRewardType.Ticket ? colors.ticket : colors.prize;
  const tintColor = amount > 0 ? color : colors.dark.quiet;
  const mark = getRewardMark(typeId);
  return (
    <View style={rowStyles.line}>
      <Text style={[fonts.numberBold, { fontSize, color: tintColor }]}>{amount}</Text>
      {mark({ width: 11, height: 11, tintColor })}
    </View>
  );
}
