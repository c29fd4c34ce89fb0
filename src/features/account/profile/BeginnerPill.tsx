import { Image, StyleSheet, Text, View } from 'react-native';
import type { UserProfileDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useToast } from '@/ui/kit/hooks/useToast';
import { icons } from '@/ui/kit/registries/icons';
import { colors, radius, space, TOUCH_TARGET, text, touchSlop } from '@/ui/kit/theme';

const groups = [
  { flag: 'newbieBasketball', name: '篮球', picture: icons['nb-basketball'] },
  { flag: 'newbieSoccer', name: '足球', picture: icons['nb-soccer'] },
  { flag: 'newbieESports', name: '电竞', picture: icons['nb-eSports'] },
] as const;

/** The sports groups in which a user still counts as a beginner. */
export function BeginnerPill({ profile }: { profile: UserProfileDto }) {
  const toast = useToast();
  const beginnerIn = groups.filter(({ flag }) => profile[flag]);
  if (beginnerIn.length === 0) return null;
  return (
    <Touchable
      aria-label={`新手：${beginnerIn.map(({ name }) => name).join('、')}`}
      hitSlop={touchSlop(TOUCH_TARGET, HEIGHT)}
      style={styles.pill}
      onPress={() => toast('每种赛事类型参赛满50次就\n脱离新手水平了哦，继续加油！')}
    >
      <View style={styles.dot} />
      <Text style={styles.label}>新手</Text>
      {beginnerIn.map(({ flag, picture }) => (
        <Image key={flag} source={picture} resizeMode="contain" style={styles.picture} />
      ))}
    </Touchable>
  );
}

const HEIGHT = 24;

const styles = StyleSheet.create({
  pill: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: space.xs,
    paddingHorizontal: space.s,
    borderRadius: radius.round,
    backgroundColor: colors.light.ground,
  },
  dot: { width: 5, height: 5, borderRadius: radius.round, backgroundColor: colors.action },
  label: { ...text.small, color: colors.light.text },
  picture: { width: 14, height: 14 },
});
