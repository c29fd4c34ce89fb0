import { Animated, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BOTTOM_INSET, CHINESE_DASH } from '@/foundation/constants';
import type { MyRankingDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import { selectIsSignedIn, selectUserInfo } from '@/service/selectors';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useGlide } from '@/ui/kit/hooks/useGlide';
import { colors, fonts, radius, space, text, touchSlop } from '@/ui/kit/theme';
import { palette } from '../palette';
import { UserAvatar } from './UserAvatar';

type Props = {
  myRanking?: MyRankingDto;
  isShown: boolean;
  onLogin: () => void;
  onAvatarPress: (userId: number) => void;
};

export const FOOTER_HEIGHT = 40;
const SLIDE_MS = 300;

/** The user's own rank, or a sign-in button for a guest. It overlays the bottom of the list. */
export function RankingFooter({ myRanking, isShown, onLogin, onAvatarPress }: Props) {
  const isSignedIn = useSelector(selectIsSignedIn);
  const { id, nick, avatarUrl } = useSelector(selectUserInfo);
  const translateY = useGlide(isShown ? 0 : FOOTER_HEIGHT + BOTTOM_INSET, SLIDE_MS);
  const position = myRanking?.hasKnownRankingPosition ? myRanking.rankingPosition : undefined;

  return (
    <Animated.View style={[styles.footer, { transform: [{ translateY }] }]}>
      {isSignedIn ? (
        <View style={styles.row}>
          <Text style={position === undefined ? styles.text : styles.figure}>
            {position === undefined ? '未上榜' : `No.${position}`}
          </Text>
          <UserAvatar userId={id} nick={nick} avatarUrl={avatarUrl} onPress={onAvatarPress} />
          <Text numberOfLines={1} style={[styles.text, styles.nick]}>
            {getSimplifiedNick(nick)}
          </Text>
          <Text style={styles.figure}>{myRanking?.score ?? CHINESE_DASH}</Text>
        </View>
      ) : (
        <View style={styles.row}>
          <Text style={styles.text}>你是否榜上有名？请先登录</Text>
          <Touchable hitSlop={touchSlop(56, 28)} style={styles.login} onPress={onLogin}>
            <Text style={styles.text}>登录</Text>
          </Touchable>
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingBottom: BOTTOM_INSET,
    backgroundColor: palette.gold,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    height: FOOTER_HEIGHT,
    paddingHorizontal: space.l,
  },
  text: { ...text.body, ...fonts.medium, color: colors.light.text },
  nick: { flex: 1 },
  figure: { ...fonts.numberBold, fontSize: 19, color: colors.light.text },
  login: {
    width: 56,
    height: 28,
    marginLeft: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: '#f2b304',
  },
});
