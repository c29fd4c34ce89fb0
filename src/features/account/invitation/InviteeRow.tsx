import { StyleSheet, Text, View } from 'react-native';
import { createDateTimeString } from '@/foundation/dates';
import type { InviteeDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { blueTicket, coupon } from '@/ui/icons/currency';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useClock } from '@/ui/kit/hooks/useClock';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { colors, fonts, space, text } from '@/ui/kit/theme';

const COUPON_REWARD = 3;

export function InviteeRow({ invitee, jump }: { invitee: InviteeDto; jump: Jump }) {
  const { userId, nick, avatarUrl, updatedTime, rewardType, rewardAmount = 0 } = invitee;
  const [date, time] = useClock(() => createDateTimeString(updatedTime)).split(' ');
  const isCoupon = rewardType === COUPON_REWARD;
  return (
    <View style={styles.row}>
      <View style={styles.when}>
        <Text style={[styles.time, fonts.semibold]}>{date}</Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <Touchable
        style={styles.friend}
        onPress={() => userId !== undefined && jump('Setting.UserProfile', { userId })}
      >
        <UserAvatar url={avatarUrl} diameter={27} />
        <Text numberOfLines={1} style={styles.nick}>
          {nick}
        </Text>
      </Touchable>
      <View
        accessible
        aria-label={`+${rewardAmount}${isCoupon ? '参赛券' : '点券'}`}
        style={styles.reward}
      >
        <Text style={styles.amount}>{`+${rewardAmount}`}</Text>
        {isCoupon ? coupon({}) : blueTicket({})}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.light.line,
  },
  when: { width: 90 },
  time: { ...text.small, color: colors.light.quiet },
  friend: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  nick: { ...text.small, flexShrink: 1, color: colors.light.text },
  reward: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginLeft: space.s },
  amount: { ...fonts.numberBold, fontSize: 18, color: colors.good },
});
