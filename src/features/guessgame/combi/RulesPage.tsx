import { StyleSheet, Text, View } from 'react-native';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, radius, space, text } from '@/ui/kit/theme';
import { combiColors } from './combiColors';

const RULES = [
  '玩家参与答题竞猜，依次选择所有题目答案后，提交竞猜结果。',
  '答完X道题目之后，待开奖答案公布后，根据所答对题目数多少进行排名，按名次赢取奖励。',
  '如最终名次相同，则均分该名次所有奖池。',
];

/** How a combination is played and paid out. */
export function RulesPage() {
  return (
    <ScrollPage contentContainerStyle={styles.page}>
      {RULES.map(rule => (
        <View key={rule} style={styles.row}>
          <View style={styles.bullet} />
          <Text style={styles.rule}>{rule}</Text>
        </View>
      ))}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.xl },
  row: { flexDirection: 'row', gap: space.m },
  bullet: {
    width: 8,
    height: 8,
    marginTop: 7,
    borderRadius: radius.round,
    backgroundColor: combiColors.violet,
  },
  rule: { ...text.body, flex: 1, lineHeight: 22, color: colors.light.text },
});
