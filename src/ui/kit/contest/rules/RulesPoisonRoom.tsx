import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { onPhone, ws } from '../../units';
import { RuleCard } from './RuleCard';
import { RulePage, type RulePageProps, rules } from './RulePage';

const playTime = '所选球员必须上场时间（官方统计）';
const leastTime = <Text style={rules.highlight}>不低于1分钟</Text>;

/** The rules of a poison room, where users pick bad players who must still get playing time. */
export const RulesPoisonRoom = memo(function RulesPoisonRoom(props: RulePageProps) {
  const card = { style: [rules.card, props.cardStyle], contentStyle: styles.content };
  return (
    <RulePage
      {...props}
      rules={
        <>
          <Text style={[rules.text, rules.heading]}>毒奶房规则</Text>
          <RuleCard majorLabel="A" {...card}>
            <Text style={rules.text}>
              {playTime}
              {onPhone('', '\n')}
              {leastTime}
            </Text>
          </RuleCard>
          <RuleCard majorLabel="B" {...card}>
            <Text style={rules.text}>
              剩余工资<Text style={rules.highlight}>不高于500</Text>
            </Text>
          </RuleCard>
        </>
      }
    />
  );
});

const styles = StyleSheet.create({ content: { marginTop: ws(onPhone(43, 50)) } });
