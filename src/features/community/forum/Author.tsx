/*
 * Shows who wrote something, as a picture and a one-line nick; `user` is optional, and without it
 * both are drawn from undefined values.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { colors, space } from '@/ui/kit/theme';

type Props = { user?: UserSummaryDto; size: number; nickStyle: TextStyle };

/** The round avatar and the shortened nick of a post's or a comment's author. */
export function Author({ user, size, nickStyle }: Props) {
  return (
    <View style={styles.row}>
      <RoundPicture url={user?.avatarUrl} diameter={size} style={styles.avatar} />
      <Text numberOfLines={1} style={[styles.nick, nickStyle]}>
        {getSimplifiedNick(user?.nick)}
      </Text>
    </View>
  );
}

/**
 * Both the row and the nick may shrink, so a long nick is cut short instead of pushing its
 * neighbours out of the row.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  avatar: { backgroundColor: colors.light.line },
  nick: { flexShrink: 1 },
});
