import { StyleSheet, Text, View } from 'react-native';
import { getDeleteFriendIcon } from '@/ui/icons/friends';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';

type Props = { onClose: () => void; onRemove: () => void };

/** Drops down from the bar's right button. A tap anywhere closes it. */
export const FriendMenu = ({ onClose, onRemove }: Props) => (
  <View style={StyleSheet.absoluteFill}>
    <Touchable aria-label="关闭菜单" style={StyleSheet.absoluteFill} onPress={onClose} />
    <Touchable
      style={styles.item}
      onPress={() => {
        onClose();
        onRemove();
      }}
    >
      {getDeleteFriendIcon(12)}
      <Text style={styles.label}>删除好友</Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  item: {
    position: 'absolute',
    top: space.xs,
    right: space.s,
    height: TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    borderRadius: radius.m,
    backgroundColor: colors.dark.line,
  },
  label: { ...text.body, color: colors.dark.text },
});
