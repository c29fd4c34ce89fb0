import { Image, StyleSheet, Text, View } from 'react-native';
import { ContestStatus } from '@/foundation/codes/contests';
import type { CodeDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { getRewardMark } from '@/ui/kit/contest/tables/rewardMark';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, TOUCH_TARGET, touchSlop } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { BAR_WIDTH, type Reference } from './race';

export const FLAG_HEIGHT = ws(66);

type Props = Reference & {
  left: number;
  contestStatus?: number;
  contestRewardType?: CodeDto;
  onPressAvatarHandler?: () => void;
};

/** The flag at the score to beat, with the celebrity's avatar or the prize for that score. */
export function RaceFlag({ left, onPressAvatarHandler, ...props }: Props) {
  const { showReferenceUserAtFlag: hasCelebrity, referenceUserAvatarUrl: avatarUrl } = props;
  const amount = props.referenceUserAwardPoint ?? 0;
  const isLong = !hasCelebrity && props.contestStatus !== ContestStatus.Live;
  const mark = getRewardMark(props.contestRewardType?.id);
  const size = { width: ws(20), height: ws(20) };
  // On its usual side such an amount would run off the window.
  const isWideAtEnd = left > 0.7 * BAR_WIDTH && String(amount).length > 6;
  const besideFlag = isWideAtEnd ? styles.beforeFlag : styles.besideFlag;

  const flag = (
    <View style={[styles.place, isLong && styles.longPlace, { left }]}>
      <Image
        source={isLong ? icons.celebRoom.flagLong : icons.celebRoom.flag}
        style={[styles.flag, isLong && styles.longFlag]}
      />
      {hasCelebrity && avatarUrl ? (
        <>
          <RoundPicture url={avatarUrl} diameter={ws(40)} style={styles.avatar} />
          <Image source={icons.celebRoom.star} style={styles.star} />
        </>
      ) : null}
      {amount > 0 && (hasCelebrity || isLong) ? (
        <View style={[styles.reward, isLong ? styles.onFlag : besideFlag]}>
          <Text style={styles.amount}>{hasCelebrity ? `+${amount}` : amount}</Text>
          {mark({ ...size, backgroundColor: colors.light.card })}
        </View>
      ) : null}
    </View>
  );
  if (!onPressAvatarHandler) return <View style={styles.row}>{flag}</View>;
  return (
    <Touchable
      aria-label="对比超级玩家的阵容"
      hitSlop={touchSlop(TOUCH_TARGET, FLAG_HEIGHT)}
      style={styles.row}
      onPress={onPressAvatarHandler}
    >
      {flag}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: FLAG_HEIGHT },
  place: { position: 'absolute', width: ws(180), height: FLAG_HEIGHT },
  flag: { width: ws(70), height: FLAG_HEIGHT },
  // The long flag grows with the amount on it.
  longPlace: { width: 'auto', minWidth: ws(115) },
  longFlag: { position: 'absolute', width: '100%', resizeMode: 'stretch' },
  avatar: {
    position: 'absolute',
    top: ws(5),
    left: ws(12),
    borderWidth: ws(2),
    borderColor: colors.warning,
  },
  star: { position: 'absolute', top: ws(30), left: ws(38), width: ws(20), height: ws(20) },
  reward: { top: ws(3), height: ws(44), flexDirection: 'row', alignItems: 'center', gap: 2 },
  onFlag: { justifyContent: 'center', paddingLeft: ws(12), paddingRight: ws(17) },
  besideFlag: { position: 'absolute', left: ws(74) },
  beforeFlag: { position: 'absolute', right: ws(188) },
  amount: { ...fonts.numberBold, fontSize: ws(24), color: colors.dark.text },
});
