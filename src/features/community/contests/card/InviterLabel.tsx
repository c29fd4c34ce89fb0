/*
 * Shows the creator's avatar and name, followed by when the contest was created and whether the
 * user made it or was invited. Only the avatar is a link.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { TimeInput } from '@/foundation/dates';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, space, text, touchSlop } from '@/ui/kit/theme';

type Props = {
  avatarUrl?: string;
  nick: string;
  createdTime: TimeInput;
  isMe: boolean;
  onAvatarPress: () => void;
};

/**
 * Also the base for touchSlop, which widens the touch area around so small a picture.
 */
const AVATAR = 20;

/**
 * The name may shrink to one cut-off line while the words after it may not, so a long name never
 * hides the time or the invitation.
 */
export const InviterLabel = ({ avatarUrl, nick, createdTime, isMe, onAvatarPress }: Props) => (
  <View style={styles.line}>
    <Touchable
      role="link"
      aria-label={`${nick}的主页`}
      hitSlop={touchSlop(AVATAR)}
      onPress={onAvatarPress}
    >
      <UserAvatar url={avatarUrl} diameter={AVATAR} />
    </Touchable>
    <Text numberOfLines={1} style={[styles.words, styles.nick]}>
      {nick}
    </Text>
    <Text style={styles.words}>
      {'  '}
      <DateTime time={createdTime} relativeToday />
      {isMe ? '创建' : '邀请你参加'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  words: { ...text.small, flexShrink: 0, color: colors.light.quiet },
  nick: { flexShrink: 1, marginLeft: space.s },
});
