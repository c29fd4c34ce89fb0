import { memo } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { SportsNameMap } from '@/foundation/constants';
import { SvgIcons } from '@/ui/icons';
import { icons } from '../../registries/icons';
import { onPhone, ws } from '../../units';
import { RuleCard } from './RuleCard';
import { RulePage, type RulePageProps, rules } from './RulePage';

type Props = RulePageProps & { sportsId?: number };

/** The rules of a late-swap contest, where a player can be replaced until his game starts. */
export const RulesLateSwap = memo(function RulesLateSwap({ sportsId, ...props }: Props) {
  return (
    <RulePage
      {...props}
      rules={
        <>
          <Text style={[rules.text, rules.heading]}>专家进阶赛房间规则</Text>
          <RuleCard
            watermark={SvgIcons.playerExchangeIcon(ws(239), ws(206), '#F4F7FF')}
            style={[rules.card, props.cardStyle]}
            contentStyle={styles.content}
          >
            <Text style={rules.text}>
              该竞赛只锁定{'\u00a0'}
              <Image source={icons.lock} style={styles.lock} />
              {'\u00a0'}已经开始的{SportsNameMap[sportsId ?? 0]}比赛，玩家阵容中如有球员的
              <Text style={rules.highlight}>比赛未开始</Text>，可
              <Text style={rules.highlight}>任意替换</Text>另一名
              <Text style={rules.highlight}>未开始比赛中的球员</Text>
            </Text>
          </RuleCard>
        </>
      }
    />
  );
});

const styles = StyleSheet.create({
  content: { margin: ws(onPhone(43, 50)) },
  lock: { width: 14, height: 16.5 },
});
