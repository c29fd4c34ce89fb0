import { Image, Pressable, StyleSheet } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { Icon } from '../../pictures/Icon';
import { RoundPicture } from '../../pictures/RoundPicture';
import { icons } from '../../registries/icons';
import { colors } from '../../theme';
import type { OpenProfile } from '../card/headToHead';

type Props = { user?: UserSummaryDto; isCelebrity?: boolean; jump?: OpenProfile };

/** A participant's picture, which opens their profile. */
export function MemberAvatar({ user, isCelebrity, jump }: Props) {
  const { id, avatarUrl } = user ?? {};
  return (
    <Pressable
      role="link"
      aria-label="用户主页"
      disabled={!id}
      style={avatarUrl ? [styles.avatar, isCelebrity && styles.celebrity] : styles.noAvatar}
      onPress={() => id && jump?.('Setting.UserProfile', { userId: id })}
    >
      {avatarUrl ? (
        <RoundPicture url={avatarUrl} diameter={28} />
      ) : (
        <Image source={icons.user} style={styles.placeholder} />
      )}
      {isCelebrity ? (
        <Icon name="star" size={avatarUrl ? 15 : 14} color={colors.hues.gold} style={styles.star} />
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  avatar: { paddingRight: 12 },
  celebrity: { marginRight: 3, marginVertical: 5 },
  noAvatar: {
    width: 28,
    height: 28,
    marginRight: 12,
    borderRadius: 14,
    backgroundColor: 'rgb(97, 112, 132)',
  },
  placeholder: { width: 18, height: 18, margin: 5, resizeMode: 'contain', tintColor: 'white' },
  star: { position: 'absolute', right: 8, bottom: -1 },
});
