import { StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH } from '@/foundation/constants';
import { getSimplifiedName } from '@/foundation/helpers';
import type { UserPredictionDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { barStyles, renderAvatar, renderCorrectCount, renderReward } from './barParts';

const FIGURE = 18;

/** Shows the user's rank and reward. A press returns to the answers page. */
export function RankingBar({ entry, onPress }: { entry: UserPredictionDto; onPress: () => void }) {
  const { user, ranking = CHINESE_DASH, prediction } = entry;
  return (
    <Touchable accessibilityHint="查看答案" style={[barStyles.bar, styles.bar]} onPress={onPress}>
      {renderAvatar(user, ws(84))}
      <View style={styles.user}>
        <Text numberOfLines={1} style={barStyles.nick}>
          {getSimplifiedName(user?.nick ?? '', 20)}
        </Text>
        {renderCorrectCount(entry.correctAnswer, FIGURE)}
      </View>
      <View style={styles.place}>
        <Text style={barStyles.label}>
          我的排名{'\u00a0'}
          <Text style={[barStyles.figure, { fontSize: FIGURE }]}>
            {ranking}/{prediction?.totalEntryQuantity ?? CHINESE_DASH}
          </Text>
        </Text>
        {renderReward('奖励', entry, FIGURE)}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { gap: space.s, paddingHorizontal: ws(onPhone(50, 60)) },
  user: { flex: 1, gap: space.xs },
  place: { alignItems: 'flex-end', gap: space.xs },
});
