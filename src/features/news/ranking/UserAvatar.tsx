import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { colors, TOUCH_TARGET } from '@/ui/kit/theme';

type Props = {
  userId?: number;
  nick?: string;
  avatarUrl?: string;
  onPress: (userId: number) => void;
};

/** An avatar that opens the user's profile. */
export const UserAvatar = ({ userId, nick = '', avatarUrl, onPress }: Props) => (
  <Touchable
    role="link"
    aria-label={`${nick}的主页`}
    style={styles.target}
    onPress={() => userId !== undefined && onPress(userId)}
  >
    <RoundPicture url={avatarUrl} diameter={30} style={styles.picture} />
  </Touchable>
);

const styles = StyleSheet.create({
  target: {
    width: TOUCH_TARGET,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { backgroundColor: colors.dark.line },
});
