import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IsAndroid, IsSmallPhone } from '@/foundation/constants';
import { getShareRewardsText } from '@/foundation/shareTexts';
import { selectResult } from '@/service/selectors';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { icons } from '@/ui/kit/registries/icons';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { colors, fonts, space, text } from '@/ui/kit/theme';

const selectShareInfo = selectResult('getShareInfo');

/** The invitation rules. It reads the activity from the store and sends no request. */
export function ShareRule() {
  const { payload } = useSelector(selectShareInfo);
  const activity = payload?.shareInviteActivity;
  const inviterRewards = getShareRewardsText(activity?.activityRewards);
  const inviteeRewards = getShareRewardsText(payload?.shareRegActivity?.activityRewards);
  const limit = activity?.activityRuleLimits?.[0]?.ruleLimit;
  return (
    <ScrollPage style={styles.page} contentContainerStyle={styles.card}>
      <View style={styles.top}>
        <Image source={icons['share-two-tickets']} resizeMode="contain" style={styles.tickets} />
        <Text style={styles.heading}>免费获得奖励流程:</Text>
      </View>
      <Step number={1} icon={icons['share-link']}>
        <Text style={[styles.text, styles.whole]}>点击“</Text>
        <View style={styles.pill}>
          <Text numberOfLines={1} style={styles.pillText}>
            {activity?.name || '立即分享'}
          </Text>
        </View>
        <Text style={[styles.text, styles.whole]}>”分享至好友</Text>
      </Step>
      <Step number={2} icon={icons['share-phone']}>
        <Text style={[styles.text, styles.long]}>好友在分享链接内填写正确的手机号码</Text>
      </Step>
      <Step number={3} icon={icons['share-download']}>
        <Text style={styles.text}>下载安装Zembrix APP</Text>
      </Step>
      <Step number={4} icon={icons['share-ticket']}>
        {inviterRewards ? (
          <>
            <Text style={styles.text}>分享者将获得</Text>
            <View style={styles.long}>
              <Text numberOfLines={1} style={[styles.text, styles.bold]}>
                {inviterRewards}
              </Text>
              <Image
                source={require('@/assets/settings/underline.png')}
                resizeMode="stretch"
                style={[styles.underline, { width: 12 * inviterRewards.length }]}
              />
            </View>
          </>
        ) : null}
      </Step>

      <Text style={styles.heading}>注意事项: </Text>
      {limit ? (
        <Text style={styles.text}>{`${IsAndroid ? 'a.' : ''}有效邀请人数上限为${limit}人`}</Text>
      ) : null}
      {IsAndroid && inviteeRewards ? (
        <Text style={styles.text}>{`b.好友注册登录后将获得${inviteeRewards}`}</Text>
      ) : null}

      <Text style={styles.heading}>特别声明:</Text>
      <Text style={styles.text}>{statement}</Text>
      <Disclaimer content="本活动最终解释权归Zembrix所有" style={styles.disclaimer} />
    </ScrollPage>
  );
}

const statement =
  '本平台的各项优惠活动（包括邀请活动）仅面向正当、合法使用本产品的用户。每位参与者（邀请人与被邀请人）的账号、手机号码及其他身份信息必须是唯一的，与其他用户使用相同信息的，不能参与活动。用户利用漏洞作弊（包括以此谋取不正当经济利益）的，本平台有权取消相关奖励、追回所得、封停作弊账号或全部关联账号，并拒绝继续提供服务；情节严重的，将依法追究其法律责任。';

type StepProps = { number: number; icon: ImageSourcePropType; children: ReactNode };

const Step = ({ number, icon, children }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.circle}>
      <Text style={styles.number}>{number}</Text>
    </View>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.line}>{children}</View>
  </View>
);

const PILL = 26;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#e3e4ea' },
  card: {
    margin: space.m,
    padding: space.l,
    borderRadius: 7,
    backgroundColor: colors.light.card,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  tickets: { width: 51, height: 47 },
  heading: { ...text.heading, marginTop: space.l, marginBottom: space.s, color: colors.light.text },
  text: { ...text.body, lineHeight: 22, color: colors.light.text },
  bold: { ...fonts.semibold },
  step: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.black,
  },
  number: { ...fonts.number, fontSize: 13, color: colors.dark.text },
  icon: { width: 12, height: 12, marginHorizontal: space.s },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  whole: { flexShrink: 0 },
  long: { flexShrink: 1 },
  pill: {
    width: IsSmallPhone ? 120 : 152,
    flexShrink: 1,
    height: PILL,
    marginHorizontal: 2,
    paddingHorizontal: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PILL / 2,
    backgroundColor: colors.black,
  },
  pillText: { ...fonts.medium, fontSize: 12, color: colors.dark.text },
  underline: { position: 'absolute', top: 18, left: 0, maxWidth: '100%', height: 10 },
  disclaimer: { marginBottom: space.s },
});
