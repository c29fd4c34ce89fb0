import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, space } from '@/ui/kit/theme';
import { AVATAR_SIZE, rowStyles, USER_ROW_HEIGHT } from '../UserRow';

type Props = {
  icon: ReactNode;
  title: string;
  subtitle?: string;
  /** The last row of a group has no bottom border. */
  isLast?: boolean;
  onPress: () => void;
  /** Shown before the chevron. */
  children?: ReactNode;
};

export const MenuRow = ({ icon, title, subtitle, isLast, onPress, children }: Props) => (
  <Touchable style={styles.row} onPress={onPress}>
    <View style={styles.icon}>{icon}</View>
    <View style={[rowStyles.row, styles.body, isLast && styles.last]}>
      <View style={styles.lines}>
        <Text style={rowStyles.name}>{title}</Text>
        {subtitle ? <Text style={rowStyles.note}>{subtitle}</Text> : null}
      </View>
      {children}
      <Icon aria-hidden name="angle-right" size={20} color={colors.disabled} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    height: USER_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingLeft: space.l,
  },
  icon: { width: AVATAR_SIZE, alignItems: 'center' },
  body: { flex: 1, paddingLeft: 0, backgroundColor: 'transparent' },
  last: { borderBottomWidth: 0 },
  lines: { flex: 1 },
});
