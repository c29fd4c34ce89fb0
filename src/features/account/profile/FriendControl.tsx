import { StyleSheet, Text, View } from 'react-native';
import { getIsFriendIcon } from '@/ui/icons/friends';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius, space, TOUCH_TARGET, text, touchSlop } from '@/ui/kit/theme';

type Props = { isFriend: boolean; isBusy: boolean; onAdd: () => void };

/** The friend icon, or the button that sends a friend request. */
export const FriendControl = ({ isFriend, isBusy, onAdd }: Props) =>
  isFriend ? (
    <View accessible role="img" aria-label="已是好友" style={styles.mark}>
      {getIsFriendIcon(20)}
    </View>
  ) : (
    <Touchable
      disabled={isBusy}
      hitSlop={touchSlop(TOUCH_TARGET, BUTTON_HEIGHT)}
      style={[styles.button, isBusy && styles.busy]}
      onPress={onAdd}
    >
      <Text style={styles.label}>加好友</Text>
    </Touchable>
  );

const BUTTON_HEIGHT = 32;

const styles = StyleSheet.create({
  mark: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.light.ground,
  },
  button: {
    height: BUTTON_HEIGHT,
    paddingHorizontal: space.m,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.action,
    borderRadius: radius.round,
  },
  busy: { opacity: 0.5 },
  label: { ...text.small, color: colors.action },
});
