import { StyleSheet, Text, View } from 'react-native';
import { IsAndroid, IsSmallPhone } from '@/foundation/constants';
import type { ShareInfoDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = {
  inviteCode?: string;
  info?: ShareInfoDto;
  onCopy: () => void;
  onRecord: () => void;
  onRules: () => void;
};

const GAP = '\u00a0'.repeat(6);

export const InviteCodeBox = ({ inviteCode, info, onCopy, onRecord, onRules }: Props) => (
  <View style={styles.box}>
    <Text style={styles.title}>参与范特西竞赛领取参赛礼包</Text>
    <View style={styles.codeRow}>
      <Text selectable numberOfLines={1} style={styles.code}>
        {inviteCode}
      </Text>
      <Touchable style={styles.copy} onPress={onCopy}>
        <Text style={styles.text}>点击复制</Text>
      </Touchable>
    </View>
    {IsAndroid ? (
      <Touchable style={styles.record} onPress={onRecord}>
        <Text style={styles.small}>
          已成功邀请<Text style={styles.figure}>{info?.shareCount ?? 0}</Text>位好友{GAP}
          获得<Text style={styles.figure}>{info?.shareRewardAmountSum ?? 0}</Text>券
        </Text>
      </Touchable>
    ) : null}
    <Touchable style={[styles.rules, !IsAndroid && styles.apart]} onPress={onRules}>
      <View style={styles.pill}>
        <Text style={styles.small}>{'活动规则>'}</Text>
      </View>
    </Touchable>
  </View>
);

const ORANGE = '#F67317';
const LIGHT_ORANGE = '#FF9A42';

const styles = StyleSheet.create({
  box: {
    width: ws(650),
    marginVertical: IsSmallPhone ? space.xs : space.l,
    paddingTop: IsSmallPhone ? space.s : space.l,
    paddingBottom: IsSmallPhone ? 0 : space.xs,
    paddingHorizontal: space.l,
    borderWidth: 2,
    borderColor: '#7FD8FF',
    borderRadius: radius.m,
    backgroundColor: 'rgba(16,32,116,0.88)',
  },
  title: { ...text.title, textAlign: 'center', color: IsAndroid ? LIGHT_ORANGE : colors.dark.text },
  codeRow: {
    height: TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: IsSmallPhone ? space.s : space.m,
    overflow: 'hidden',
    borderRadius: radius.s,
    backgroundColor: colors.light.card,
  },
  code: { ...fonts.semibold, flex: 1, fontSize: 20, textAlign: 'center', color: colors.greys.ink },
  copy: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: space.l,
    backgroundColor: ORANGE,
  },
  text: { ...text.body, color: colors.dark.text },
  small: { ...fonts.regular, fontSize: 12, color: colors.dark.text },
  figure: { fontSize: 14, color: LIGHT_ORANGE },
  record: { height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  rules: { height: TOUCH_TARGET, alignSelf: 'flex-end', justifyContent: 'center' },
  apart: { marginTop: space.s },
  pill: {
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderRadius: radius.round,
    backgroundColor: ORANGE,
  },
});
