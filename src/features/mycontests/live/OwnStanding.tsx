import { Image, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { IsSmallPhone, width } from '@/foundation/constants';
import { getRanking } from '@/foundation/contestRules';
import { getSimplifiedNick } from '@/foundation/helpers';
import { selectUserInfo } from '@/service/selectors';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import type { EntryProps } from './types';

/** The user's score, rank and reward, above the ranking. */
export function OwnStanding({ entry, contest }: EntryProps) {
  const { nick, avatarUrl } = useSelector(selectUserInfo);
  const isLive = contest.status === ContestStatus.Live;
  const isSettling =
    contest.status === ContestStatus.Completed && typeof entry.awardedPoint !== 'number';
  const amount = isLive ? entry.estimatedPoint || '--' : (entry.awardedPoint ?? 0);
  return (
    <View style={styles.row}>
      <RoundPicture url={avatarUrl} diameter={42} style={styles.avatar} />
      <View style={styles.user}>
        <Text numberOfLines={1} style={styles.nick}>
          {getSimplifiedNick(nick) || '我的'}
        </Text>
        <Text style={styles.quiet}>
          <Text style={styles.figure}>{entry.fantasyPoint ?? 0}</Text>
          {'\u00a0分'}
        </Text>
      </View>
      <View style={styles.standing}>
        <View style={styles.line}>
          <Text style={styles.quiet}>我的排名</Text>
          <Text style={styles.figure}>{getRanking(entry, IsSmallPhone)}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.quiet}>{isLive ? '预计奖励' : '奖励'}</Text>
          {isSettling ? (
            <Image source={icons['in-progress-dots']} aria-label="结算中" style={styles.dots} />
          ) : (
            <Text style={[styles.quiet, styles.reward]}>
              <Text style={[styles.figure, styles.prize]}>{amount}</Text>
              {`\u00a0${entry.contestRewardType?.name ?? '奖池'}`}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
  avatar: { backgroundColor: colors.dark.line },
  user: { flex: 1 },
  nick: { ...text.body, color: colors.dark.text },
  standing: { width: width / 2 - 20 - space.l },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  quiet: { ...text.small, lineHeight: 22, color: colors.dark.quiet },
  figure: { ...fonts.numberBold, fontSize: 18, lineHeight: 22, color: colors.dark.text },
  prize: { color: colors.prize },
  // Also on the right when it is too long to stand beside its label.
  reward: { marginLeft: 'auto' },
  dots: { width: 33, height: 9, resizeMode: 'contain' },
});
