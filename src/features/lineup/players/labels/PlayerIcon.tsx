/*
 * Picks what stands at the right edge of a player row from the icon code it's given. Add and
 * exchange are touchable and report the player together with the lineup index; the locked and
 * selected marks are display only. The elements are positioned absolutely, so they lie over the
 * row and take no space in its layout.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { SelectIcon } from '../codes';
import type { RowProps } from '../types';

/**
 * The handlers and the icon code take their types from RowProps, so they stay in step with the
 * row.
 */
type Props = Pick<RowProps, 'icon' | 'lineupIndex' | 'onPressRow' | 'onSelectPlayer'> & {
  playerUniqueId?: string;
  /** Used in the accessibility label. */
  playerName?: string;
  selectedTextStyle?: StyleProp<TextStyle>;
};

/** The action icon at the right end of a player row: add, exchange, locked or selected. */
export function PlayerIcon({ playerUniqueId, playerName = '', lineupIndex, ...props }: Props) {
  // Passes both ids on, so the receiver knows the player and the place in the lineup. Without
  // onSelectPlayer a press does nothing.
  const select = () => props.onSelectPlayer?.(playerUniqueId, lineupIndex);
  switch (props.icon) {
    case SelectIcon.Selected:
      return <Text style={[styles.selected, props.selectedTextStyle]}>已选</Text>;
    case SelectIcon.Add:
      return (
        <Touchable
          aria-label={`添加${playerName}`}
          style={[styles.area, styles.add]}
          onPress={select}
        >
          <View style={styles.disc}>
            <Icon name="plus" size={13} color={colors.onAction} />
          </View>
        </Touchable>
      );
    // A plain View, so it takes no press. The image role and label let a screen reader announce
    // the lock.
    case SelectIcon.Locked:
      return (
        <View accessible role="img" aria-label="已锁定" style={[styles.area, styles.change]}>
          {SvgIcons.playerLockedIcon(15, 13)}
        </View>
      );
    // Without onSelectPlayer the press falls back to onPressRow, so the icon then acts like the
    // row itself. Add has no such fallback.
    case SelectIcon.Exchange:
      return (
        <Touchable
          aria-label={`替换${playerName}`}
          style={[styles.area, styles.change]}
          onPress={props.onSelectPlayer ? select : () => props.onPressRow?.()}
        >
          {SvgIcons.playerExchangeIcon(15, 13)}
        </Touchable>
      );
    // A missing or other code draws nothing.
    default:
      return null;
  }
}

/**
 * The touch area measures 60 by 60 while the visible disc is 44, so presses just beside the disc
 * still count.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 8,
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
  add: { right: onPhone(0, 10) },
  change: { right: onPhone(0, 5) },
  disc: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.action,
  },
  selected: {
    ...fonts.regular,
    position: 'absolute',
    bottom: 5,
    right: onPhone(20, 25),
    fontSize: 12,
    lineHeight: 17,
    color: colors.action,
  },
});
