/*
 * Draws one friend as a checkbox row with a tick ring, avatar and shortened nick. The row keeps no
 * state; the list that renders it decides whether it is selected.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { RadioCheckedButton } from '@/ui/kit/forms/RadioCheckedButton';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { colors } from '@/ui/kit/theme';
import { rowStyles } from '../../friends/UserRow';

type Props = {
  friend: UserSummaryDto;
  isSelected: boolean;
  /**
   * Receives the friend, so a single function can serve all rows.
   */
  onPress: (friend: UserSummaryDto) => void;
};

/**
 * `memo` helps only while `friend` and `onPress` keep their identity; then a toggle redraws just
 * the row whose `isSelected` changed.
 */
export const PickFriendRow = memo(function PickFriendRow({ friend, isSelected, onPress }: Props) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      style={[rowStyles.row, styles.row]}
      onPress={() => onPress(friend)}
    >
      <RadioCheckedButton checked={isSelected} style={styles.ring} />
      <UserAvatar url={friend.avatarUrl} diameter={30} />
      <Text numberOfLines={1} style={rowStyles.name}>
        {getSimplifiedNick(friend.nick)}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: { height: 52 },
  ring: { borderWidth: 1, borderColor: colors.disabled },
});
