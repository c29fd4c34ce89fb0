import { StyleSheet, Text, View } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, space, TOUCH_TARGET } from '@/ui/kit/theme';

/** The button that opens the notifications, with the unread count as a badge. */
export const Envelope = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <Touchable
    aria-label={count ? `消息中心，${count}条新消息` : '消息中心'}
    style={styles.envelope}
    onPress={onPress}
  >
    {SvgIcons.mail()}
    {count ? (
      <View style={styles.badge}>
        <Text style={styles.badgeText}>{count > 99 ? '99+' : count}</Text>
      </View>
    ) : null}
  </Touchable>
);

const styles = StyleSheet.create({
  envelope: {
    position: 'absolute',
    top: GENERAL_STATUS_BAR_HEIGHT,
    right: space.s,
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    position: 'absolute',
    top: 4,
    left: 24,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.hues.crimson,
  },
  badgeText: { fontSize: 10, lineHeight: 14, color: colors.dark.text },
});
