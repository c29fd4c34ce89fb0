import { StyleSheet, View } from 'react-native';
import { communityCommentLabel } from '@/ui/icons/bubbles';
import { communityClockLabel } from '@/ui/icons/watches';
import { TabStyleMenu, type TabStyleMenuItem } from '@/ui/kit/tabs/TabStyleMenu';
import { colors } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

/** The service's `orderBy` codes. */
export enum ForumPostOrder {
  default = 1,
  lastRepliedTime = 5,
}

export const ORDER_BAR_HEIGHT = 45;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: ORDER_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 6,
    backgroundColor: colors.dark.ground,
  },
  menu: { height: 32, backgroundColor: 'transparent' },
  button: { minWidth: ws(85) },
  inactive: { backgroundColor: 'transparent' },
  quiet: { color: colors.dark.quiet },
});

const items = [
  { key: ForumPostOrder.default, textLabel: '最新发布', icon: communityClockLabel },
  { key: ForumPostOrder.lastRepliedTime, textLabel: '最新回复', icon: communityCommentLabel },
].map(
  ({ icon, ...item }): TabStyleMenuItem => ({
    ...item,
    getIcon: isActive => icon(14, isActive ? colors.onAction : colors.dark.quiet),
    buttonStyle: styles.button,
    inactiveBtnStyle: styles.inactive,
    inactiveTextStyle: styles.quiet,
  }),
);

type Props = { order: ForumPostOrder; onChange: (order: ForumPostOrder) => void };

/** The sort-order switch, which floats over the top of a section's list. */
export const OrderBar = ({ order, onChange }: Props) => (
  <View style={styles.bar}>
    <TabStyleMenu
      screenName="Section"
      items={items}
      activeKey={order}
      onPress={key => onChange(Number(key))}
      style={styles.menu}
    />
  </View>
);
