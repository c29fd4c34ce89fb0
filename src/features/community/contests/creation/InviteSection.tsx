/*
 * Draws one pressable row of a contest form that shows how many friends are chosen. With at least
 * one friend it adds their avatars and an arrow; with none it shows a pill that asks the user to
 * invite. It holds no selection itself: the parent owns `friends` and decides what a press does.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, radius, space, text } from '@/ui/kit/theme';
import { AvatarStack } from '../AvatarStack';
import { SelectedCount } from '../SelectedCount';

type Props = { friends: readonly UserSummaryDto[]; onPress: () => void };

/**
 * The pill only looks like a button: both branches sit inside the one Touchable, so a press on
 * either calls `onPress`.
 */
export const InviteSection = ({ friends, onPress }: Props) => (
  <Touchable style={styles.section} onPress={onPress}>
    <SelectedCount count={friends.length} />
    {friends.length ? (
      <>
        <AvatarStack users={friends} />
        <Icon aria-hidden name="angle-right" size={20} color={colors.disabled} />
      </>
    ) : (
      <View style={styles.pill}>
        <Text style={styles.invite}>向好友发出邀请</Text>
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  section: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.l,
    backgroundColor: colors.light.card,
  },
  pill: {
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.round,
    backgroundColor: colors.action,
  },
  invite: { ...text.small, color: colors.onAction },
});
