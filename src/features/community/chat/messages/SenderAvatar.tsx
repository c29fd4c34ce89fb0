import { StyleSheet, Text } from 'react-native';
import type { ChatUser } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { colors, text, touchSlop } from '@/ui/kit/theme';
import { profileIdOf } from '../protocol';

const SIZE = 38;

/** The sender's avatar or initial. A press opens the profile, if the sender has one. */
export function SenderAvatar({ user, jump }: { user: ChatUser; jump: Jump }) {
  const userId = profileIdOf(user);
  const [initial] = user.name;
  return (
    <Touchable
      aria-label={`${user.name}的头像`}
      disabled={!userId}
      hitSlop={touchSlop(SIZE)}
      style={styles.circle}
      onPress={() => userId && jump('Setting.UserProfile', { userId })}
    >
      {user.avatar ? (
        <RoundPicture url={user.avatar} diameter={SIZE} />
      ) : (
        <Text style={styles.initial}>{initial}</Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: colors.light.line,
  },
  initial: { ...text.heading, color: colors.light.quiet },
});
