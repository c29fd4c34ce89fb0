/** Parts shared by the violet bars of a combination's result. */
import { StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH } from '@/foundation/constants';
import type { UserPredictionDto, UserSummaryDto } from '@/foundation/records';
import { getRewardMark } from '@/ui/kit/contest/tables/rewardMark';
import { ImageInCircle } from '@/ui/kit/pictures/ImageInCircle';
import { pictureSource } from '@/ui/kit/pictures/pictureSource';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { combiColors } from '../combi/combiColors';

export const renderAvatar = (user: UserSummaryDto | undefined, circleDiameter: number) => (
  <ImageInCircle
    source={pictureSource(user?.avatarUrl) ?? icons.user}
    styleCustom={{ circleDiameter, circleColor: combiColors.onViolet }}
  />
);

export const renderCorrectCount = (count: number | undefined, fontSize: number) => (
  <Text numberOfLines={1} style={barStyles.label}>
    答对{'\u00a0'}
    <Text style={[barStyles.figure, { fontSize }]}>{count ?? CHINESE_DASH}</Text>
    {'\u00a0'}题
  </Text>
);

export const renderReward = (
  label: string,
  { rewardAmount, prediction }: UserPredictionDto,
  fontSize: number,
) => (
  <View style={barStyles.reward}>
    <Text numberOfLines={1} style={barStyles.label}>
      {label}
      {'\u00a0'}
      <Text style={[barStyles.figure, { fontSize, color: colors.prize }]}>
        {rewardAmount ?? CHINESE_DASH}
      </Text>
    </Text>
    {getRewardMark(prediction?.rewardType?.id)({
      width: 14,
      height: 14,
      backgroundColor: combiColors.violet,
    })}
  </View>
);

export const barStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(164),
    backgroundColor: combiColors.violet,
  },
  label: { ...fonts.regular, fontSize: 12, color: colors.onAction },
  nick: { ...fonts.medium, fontSize: 13, color: colors.onAction },
  figure: { ...fonts.numberBold },
  reward: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
