/*
 * Draws user avatars as discs that overlap from the left, each inside a ring in the card's colour
 * that separates it from its neighbour. The stack takes the free width of its row and is exactly
 * one ring high, so avatars that wrap to a second line are cut off.
 */
import { StyleSheet, View } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { keyById } from '@/ui/kit/list/keyById';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { colors, radius } from '@/ui/kit/theme';

const SIZE = 32;
const BORDER = 2;
/**
 * The stack's left padding is this wide too, to make up for the first ring's negative margin. A
 * ring is 28 + 2 * 2 = 32 wide, so each next avatar starts 24 further on.
 */
const OVERLAP = 8;

/** Overlapping avatars at the right of a row. Those that don't fit wrap and are clipped. */
export const AvatarStack = ({ users }: { users: readonly UserSummaryDto[] }) => (
  <View style={styles.stack}>
    {users.map((user, index) => (
      <View key={keyById(user, index)} style={styles.ring}>
        <UserAvatar url={user.avatarUrl} diameter={SIZE - 2 * BORDER} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  stack: {
    flex: 1,
    height: SIZE,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    paddingLeft: OVERLAP,
    overflow: 'hidden',
  },
  ring: {
    marginLeft: -OVERLAP,
    padding: BORDER,
    borderRadius: radius.round,
    backgroundColor: colors.light.card,
  },
});
