import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import type { Jump } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { colors, space, text } from '@/ui/kit/theme';

type Props = {
  user?: UserSummaryDto;
  jump: Jump;
  /** Replaces the shortened nick. */
  name?: ReactNode;
  /** A second line under the name. */
  note?: string;
  /** The action at the right. */
  children?: ReactNode;
};

export const USER_ROW_HEIGHT = 61;
export const AVATAR_SIZE = 40;

/** A user in a list. Avatar and name open the profile. */
export function UserRow({ user = {}, jump, name, note, children }: Props) {
  const { id: userId, nick, avatarUrl } = user;
  return (
    <View style={rowStyles.row}>
      <Touchable
        style={rowStyles.person}
        onPress={() => userId && jump('Setting.UserProfile', { userId })}
      >
        <UserAvatar url={avatarUrl} diameter={AVATAR_SIZE} />
        <View style={styles.lines}>
          <Text numberOfLines={1} style={rowStyles.name}>
            {name ?? getSimplifiedNick(nick)}
          </Text>
          {note ? (
            <Text numberOfLines={1} style={rowStyles.note}>
              {note}
            </Text>
          ) : null}
        </View>
      </Touchable>
      {children}
    </View>
  );
}

/** Shared with the menu, contact and picker rows, so that they line up with users' rows. */
export const rowStyles = StyleSheet.create({
  row: {
    height: USER_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  person: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  name: { ...text.body, flexShrink: 1, color: colors.light.text },
  note: { ...text.small, color: colors.light.quiet },
});

const styles = StyleSheet.create({ lines: { flex: 1 } });
