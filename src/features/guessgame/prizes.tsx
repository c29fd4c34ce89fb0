/** The prize pool of a guess game, on its card and on its screens. */
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { PredictionDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { getRewardMark } from '@/ui/kit/contest/tables/rewardMark';
import { AvatarDrawer } from '@/ui/kit/pictures/AvatarDrawer';
import { Icon } from '@/ui/kit/pictures/Icon';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { guessColors } from './look';
import { NO_FIGURE } from './rules';

type Prize = {
  prizePool?: number;
  /** `ContestRewardType` */
  rewardType?: number;
  useDarkTheme?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

export function renderPrize({ prizePool, rewardType, useDarkTheme, textStyle }: Prize) {
  const { card, quiet } = colors[useDarkTheme ? 'dark' : 'light'];
  return (
    <View style={styles.prize}>
      <View style={styles.row}>
        <Text style={styles.amount}>{prizePool ?? NO_FIGURE}</Text>
        {getRewardMark(rewardType)({ width: ws(32), height: ws(32), backgroundColor: card })}
      </View>
      <Text style={[styles.caption, { color: quiet }, textStyle]}>累计奖池</Text>
    </View>
  );
}

const poolTextOf = (prediction?: PredictionDto) =>
  `${prediction?.currentTotalPrizePool ?? NO_FIGURE}${prediction?.rewardType?.name ?? NO_FIGURE}`;

const renderTrophy = () => <Image source={icons.trophy} resizeMode="contain" style={styles.cup} />;

export const renderTotalPrizePool = (prediction?: PredictionDto) => (
  <View style={[styles.box, styles.centred]}>
    {renderTrophy()}
    <Text style={styles.pool}>累计奖池 {poolTextOf(prediction)}</Text>
  </View>
);

/** The prize pool and the participants' avatars. `onPress` fires on the avatars. */
export function renderTotalPrizePoolAndAvatartDrawer(
  prediction: PredictionDto | undefined,
  onPress?: () => void,
  disabled = false,
) {
  const users = prediction?.users ?? [];
  return (
    <View style={[styles.box, users.length === 0 && styles.centred]}>
      <View style={styles.trophy}>
        {renderTrophy()}
        <Text style={styles.caption}>累计奖池</Text>
      </View>
      <Text numberOfLines={1} style={styles.pool}>
        {poolTextOf(prediction)}
      </Text>
      {users.length > 0 ? (
        <Touchable aria-label="参赛用户" disabled={disabled} style={styles.users} onPress={onPress}>
          <AvatarDrawer
            items={users}
            maxShowCount={onPhone(3, 4)}
            totalCount={prediction?.curParticipant}
          />
          <Icon
            name="angle-right"
            size={20}
            color={disabled ? colors.light.card : colors.unchecked}
          />
        </Touchable>
      ) : null}
    </View>
  );
}

type Joined = { entryTimes?: number; useDarkTheme?: boolean };

export function renderJoinedTimes({ entryTimes = 0, useDarkTheme }: Joined) {
  if (entryTimes <= 0) return null;
  return (
    <Text style={[text.small, { color: colors[useDarkTheme ? 'dark' : 'light'].quiet }]}>
      {'参赛\u00a0'}
      <Text style={[styles.times, useDarkTheme && styles.timesOnDark]}>{entryTimes}</Text>
      {'\u00a0次'}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  prize: { minWidth: ws(150), alignItems: 'flex-end' },
  amount: { ...fonts.numberBold, fontSize: onPhone(22, 26), color: guessColors.caption },
  caption: { ...fonts.regular, fontSize: 11, color: colors.light.quiet },
  // The avatars wrap below an amount that leaves them no room.
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: space.s,
    minHeight: 60,
    paddingVertical: space.xs,
    paddingHorizontal: onPhone(space.s, space.m),
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  centred: { justifyContent: 'center' },
  trophy: { alignItems: 'center', gap: 2 },
  cup: { width: 20, height: 20, tintColor: colors.prize },
  pool: { ...fonts.semibold, flexShrink: 1, fontSize: onPhone(14, 16), color: colors.light.text },
  users: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.xs,
    minHeight: TOUCH_TARGET,
  },
  times: { ...fonts.semibold, fontSize: 16, color: colors.action },
  timesOnDark: { color: colors.prize },
});
