import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { getSimplifiedName } from '@/foundation/helpers';
import type { UserSummaryDto } from '@/foundation/records';
import { RoundPicture } from '../../pictures/RoundPicture';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../../units';
import { RuleCard } from './RuleCard';
import { RulePage, type RulePageProps, rules } from './RulePage';

type Props = RulePageProps & {
  celebrityUser?: UserSummaryDto;
  /** The celebrity's share of the prize, in percent. */
  rewardPercentage?: number;
};

/** The rules of a celebrity room: the celebrity's share and the challengers' prizes. */
export const RulesCelebRoom = memo(function RulesCelebRoom(given: Props) {
  const { celebrityUser, rewardPercentage, ...props } = given;
  const card = { style: [rules.card, props.cardStyle], contentStyle: styles.rule };
  return (
    <RulePage
      {...props}
      rules={
        <>
          <View style={[styles.celebrity, rules.card, props.cardStyle]}>
            <View style={styles.avatarColumn}>
              <Image source={require('@/assets/celebUserTitle.png')} style={styles.sign} />
              <RoundPicture
                url={celebrityUser?.avatarUrl}
                diameter={ws(96)}
                style={styles.avatar}
              />
            </View>
            <View style={styles.share}>
              <Text numberOfLines={1} style={[styles.text, styles.nick]}>
                {getSimplifiedName(celebrityUser?.nick, 18)}
              </Text>
              <Text style={[styles.text, styles.shareLine]}>
                将获得<Text style={styles.highlight}>奖池{rewardPercentage}%</Text>奖励
              </Text>
              <Text style={styles.text}>若排名NO.1 将赢得所有奖池！</Text>
            </View>
          </View>
          <Text style={[styles.text, styles.others]}>其它挑战者</Text>
          <RuleCard majorLabel="A" {...card}>
            <Text style={styles.title}>排名超过TA</Text>
            <Text style={[styles.text, styles.reward]}>均分奖池所有奖励</Text>
          </RuleCard>
          <RuleCard majorLabel="B" {...card}>
            <Text style={styles.title}>排名与TA并列第1名</Text>
            <Text style={[styles.text, styles.reward]}>与超级玩家共同均分奖池</Text>
          </RuleCard>
        </>
      }
    />
  );
});

const styles = StyleSheet.create({
  celebrity: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(186),
    paddingLeft: ws(34),
    borderRadius: 50,
    borderBottomWidth: 1,
    borderColor: colors.lines.card,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  avatarColumn: { alignItems: 'center' },
  sign: { width: 68, height: 23, zIndex: 1 },
  avatar: { marginTop: -5, backgroundColor: colors.light.ground },
  share: { flex: 1, alignItems: 'flex-start', marginLeft: ws(onPhone(30, 40)) },
  text: { fontSize: onPhone(11, 12), letterSpacing: 2.6, color: colors.light.text },
  nick: fonts.semibold,
  shareLine: { marginVertical: ws(6) },
  highlight: { color: colors.hues.orange },
  others: { alignSelf: 'flex-start', marginVertical: ws(20) },
  rule: { marginTop: ws(onPhone(26, 30)) },
  title: { ...fonts.thin, fontSize: onPhone(17, 20), letterSpacing: 3.4, color: 'black' },
  reward: { marginTop: ws(18) },
});
