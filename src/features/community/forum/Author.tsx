import { Image, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import { colors, space } from '@/ui/kit/theme';

type Props = { user?: UserSummaryDto; size: number; nickStyle: TextStyle };

/** The round avatar and the shortened nick of whoever wrote a post or a comment. */
export function Author({ user, size, nickStyle }: Props) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={styles.row}>
      <Image
        source={user?.avatarUrl ? { uri: user.avatarUrl } : undefined}
        style={[styles.avatar, circle]}
      />
      <Text numberOfLines={1} style={[styles.nick, nickStyle]}>
        {getSimplifiedNick(user?.nick)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  avatar: { backgroundColor: colors.light.line },
  nick: { flexShrink: 1 },
});
