import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { CHINESE_DASH, IsAndroid } from '@/foundation/constants';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { space } from '@/ui/kit/theme';
import { lottoColors, lottoText } from '../look';

type Props = { basePrize?: number; entryFeeRatio?: number; style?: StyleProp<ViewStyle> };

const listRules = ({ basePrize, entryFeeRatio }: Props) => [
  '每期活动开启后，玩家投入1点券即报名成功，当天在对应竞赛中选出的所有阵容将自动获得参选资格。',
  '玩家当天的任意一套阵容与当日官方最佳阵容完全一致（球员相同即可，位置不限），即可赢得本期全部奖池；若有多人中奖，则平分奖池。',
  `首先开放NBA6人玩法，初始奖池为${basePrize || CHINESE_DASH}金币，玩家每投入1点券，奖池增加${entryFeeRatio || CHINESE_DASH}金币。`,
  '若本期无人中奖，玩家投入点券所增加的金币将有50%累积至下一期；奖池每30期清空一次，具体日期由官方提前公告。',
  '目前每周开放3至4期，请留意APP内通知及官方QQ群。',
];

const SCHEDULE = [
  '每期于当天17:00至18:00左右开启，次日早晨首场NBA比赛开始前截止，与阵容的截止时间相同。',
  '每期结果于比赛当日16:00左右公布，玩家可在页面顶部查看本期结果，也可回顾往期结果，最多保留10期。',
];

const renderParagraph = (paragraph: string) => (
  <View key={paragraph} style={styles.paragraph}>
    <Text style={styles.bullet}>{'•\u00a0'}</Text>
    <Text style={styles.text}>{paragraph}</Text>
  </View>
);

export const LottoRule = memo(function LottoRule(props: Props) {
  return (
    <View style={[styles.rules, props.style]}>
      <Text role="heading" style={styles.heading}>
        活动规则
      </Text>
      {listRules(props).map(renderParagraph)}
      <Text role="heading" style={styles.subheading}>
        *开奖时间及开奖结果
      </Text>
      {SCHEDULE.map(renderParagraph)}
      <Disclaimer />
    </View>
  );
});

const styles = StyleSheet.create({
  rules: {
    alignSelf: 'stretch',
    gap: space.s,
    paddingTop: space.xl,
    paddingHorizontal: space.l,
    backgroundColor: lottoColors.ground,
  },
  heading: { ...lottoText.heading, fontSize: 14, textAlign: 'center' },
  subheading: { ...lottoText.heading, fontSize: 12 },
  paragraph: { flexDirection: 'row' },
  bullet: { ...lottoText.small, fontSize: IsAndroid ? 12 : 18, color: lottoColors.quiet },
  text: { ...lottoText.small, flex: 1, color: lottoColors.quiet },
});
